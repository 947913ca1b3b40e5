namespace Engine;

/// <summary>Sways a node's own rotation about the one it had, less and less, and ends there.</summary>
internal sealed class ShakeCore : TweenCore
{
    private Node node = null!;
    private Quaternion rest;
    private float strength, spread;
    private int swings;

    /// <summary>Directions of the swings, from −1 to 1.</summary>
    private readonly List<Vector3> ways = [];

    public static ShakeCore Take(Node node, float degrees, int swings, float randomness)
    {
        var core = Spares<ShakeCore>.Take();
        core.node = node;
        core.strength = degrees;
        core.swings = swings;
        core.spread = randomness / 180;
        core.Target = node;
        return core;
    }

    protected override void ReadStart()
    {
        rest = node.LocalRotation;
        ways.Clear();
        var axis = Dice.Looks.OnSphere();
        for (var i = 1; i < swings; i++)
            ways.Add(Vector3.Normalize(axis + Dice.Looks.OnSphere() * spread * 0.99f) * (i % 2 == 0 ? -1 : 1));
    }

    protected override void Apply(float share, TweenCalls calls)
    {
        var swing = share * swings;
        var number = (int)swing;
        var way = Vector3.Lerp(WayAt(number), WayAt(number + 1), Ease.InOutSine.At(swing - number));
        node.LocalRotation = rest * Turning.FromAngles(way * strength);
    }

    public override void Recycle()
    {
        base.Recycle();
        node = null!;
        Spares<ShakeCore>.Give(this);
    }

    /// <summary>The first and the last are at rest, and those between fade out.</summary>
    private Vector3 WayAt(int swing) => swing <= 0 || swing >= swings ? Vector3.Zero : ways[swing - 1] * (1 - (float)swing / swings);
}
