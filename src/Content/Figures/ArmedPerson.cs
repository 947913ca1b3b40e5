namespace Content;

/// <summary>
/// The nodes of somebody on two legs who fires. The game turns <see cref="Spine"/>, whose −x looks at the foe and which rests unturned;
/// the drawn chest follows it, and the hips a little. No move ever writes these nodes, so shots are the same without a picture.
/// </summary>
public sealed class ArmedPerson
{
    /// <summary>How far the hips turn along with the chest.</summary>
    private const float HipShare = 0.35f;

    public ArmedPerson(Figure figure)
    {
        var waist = Human.Waist * figure.Skeleton.Size;
        Muzzle = new Node("Muzzle") { LocalPosition = figure.Muzzle - waist };
        Chest = new Node("Chest") { LocalAngles = new Vector3(0, -90, 0), Children = { Muzzle } };
        Spine = new Node("MiddleSpine")
        {
            Components =
            {
                new Joint { Bone = Human.Torso, Mode = JointMode.TurnsBone },
                new Joint { Bone = Human.Hips, Mode = JointMode.TurnsBone, Weight = HipShare },
            },
            Children = { Chest },
        };
        Animator = new Animator { Figure = figure };
        Limp = new Limp { Trunk = [Human.Hips, Human.Torso], Head = Human.Head };
        View = new ModelView { Model = figure.Model };
        Model = new Node("Model")
        {
            Components = { View, Animator, Limp },
            Children = { new Node("SpineFrame") { LocalPosition = waist, LocalAngles = new Vector3(0, 90, 0), Children = { Spine } } },
        };
    }

    /// <summary>Lets him fall when it is over, wherever he stood or sat.</summary>
    public ObjectRagdoll Ragdoll()
    {
        var hips = Fighter.Hips(Animator.Figure.Skeleton.Size);
        var ragdoll = new ObjectRagdoll { bones = { hips.Need<ObjectBone>() }, mainBone = hips.Need<ObjectBone>(), limp = Limp };
        Model.Components.Add(ragdoll);
        Model.Children.Add(hips);
        return ragdoll;
    }

    public Node Model { get; }
    public Node Spine { get; }

    /// <summary>Straight again: hang on it what goes with the chest.</summary>
    public Node Chest { get; }

    /// <summary>Its +z lies along the barrel.</summary>
    public Node Muzzle { get; }

    public ModelView View { get; }
    public Animator Animator { get; }
    public Limp Limp { get; }
}
