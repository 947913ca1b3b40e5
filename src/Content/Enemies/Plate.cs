namespace Content;

/// <summary>A piece of armour that flies off as its bearer's health falls.</summary>
/// <param name="At">on whatever carries it</param>
/// <param name="Share">of his health at which it goes</param>
internal readonly record struct Plate(Vector3 At, float Yaw, float Share, float Length = 1)
{
    private const float Mass = 0.4f;

    /// <summary>Hangs them on a node, which they fly away from.</summary>
    public static BodyPartsByHealthComponent Hang(Node on, params ReadOnlySpan<Plate> plates)
    {
        var parts = new BodyPartsByHealthComponent { force = new MinMaxValue(90, 150), forcePoint = on };
        foreach (var plate in plates)
        {
            var whole = plate.Show("Plate");
            var torn = plate.Show("TornPlate");
            torn.Layer = Layer.Debris;
            torn.Components.Add(
                new Body { Mass = Mass, Drag = 0.5f, SpinDrag = 1, Turns = Axes.All, IsKinematic = true }, new BoxCollider(0.1f, 0.42f, 1),
                new BodyPartBone { isDisableBoneOnStart = true, disableObjects = { whole } });
            parts.brokenPartsByHealthFactor.Add(new LoseBodyPartInfo { healthFactor = plate.Share, bones = { torn.Need<BodyPartBone>() } });
            on.Children.Add(whole, torn);
        }
        return parts;
    }

    private Node Show(string name) => new(name)
    {
        LocalPosition = At, LocalAngles = new Vector3(0, Yaw, 0), LocalScale = new Vector3(Length), Components = { new ModelView { Model = GearModels.Plate } },
    };
}
