namespace Engine.Tests;

/// <summary>A soldier's bones: stiff parts of one node until he falls limp.</summary>
internal sealed class Figure
{
    public Figure(Vector3 place)
    {
        Root = new Node("Figure") { Position = place };
        var hips = Add(0, 1, 0.13f, 0.3f, null, 0, 0, 0);
        var chest = Add(0, 1.35f, 0.15f, 0.4f, hips, 0, 1.15f, 30);
        Add(0, 1.7f, 0.11f, 0.24f, chest, 0, 1.57f, 40);
        foreach (var side in (float[])[-1, 1])
        {
            Add(side * 0.25f, 1.35f, 0.05f, 0.35f, chest, side * 0.25f, 1.5f, 90);
            var thigh = Add(side * 0.12f, 0.7f, 0.08f, 0.45f, hips, side * 0.12f, 0.92f, 70);
            Add(side * 0.12f, 0.25f, 0.06f, 0.45f, thigh, side * 0.12f, 0.48f, 70);
        }
        Scenes.Active.Add(Root);
        Bones = [.. bones];
    }

    private readonly List<Body> bones = [];
    private readonly Dictionary<Body, Vector3> rests = [];

    public Node Root { get; }
    public Body[] Bones { get; }

    public void StandUp()
    {
        foreach (var bone in Bones)
        {
            bone.IsKinematic = true;
            bone.Node.Need<Collider>().IsOn = false;
            bone.Node.LocalPosition = rests[bone];
            bone.Node.LocalRotation = Quaternion.Identity;
        }
    }

    public void FallLimp()
    {
        foreach (var bone in Bones)
        {
            bone.IsKinematic = false;
            bone.Node.Need<Collider>().IsOn = true;
        }
    }

    private Body Add(float x, float y, float radius, float length, Body? to, float jointX, float jointY, float mostDegrees)
    {
        var bone = new Body { HasGravity = true, Turns = Axes.All, SpinDrag = 4, Drag = 1, Mass = 0.4f, IsKinematic = true };
        var node = new Node("Bone")
        {
            Layer = Yard.Bone,
            LocalPosition = new Vector3(x, y, 0),
            Components = { bone, new CapsuleCollider(radius, length) { Centre = default, IsOn = false } },
        };
        if (to is not null)
            node.Components.Add(new BodyJoint(to) { Place = new Vector3(jointX - x, jointY - y, 0), MostDegrees = mostDegrees });
        Root.Children.Add(node);
        bones.Add(bone);
        rests.Add(bone, node.LocalPosition);
        return bone;
    }
}
