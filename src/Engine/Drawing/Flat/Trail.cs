namespace Engine;

/// <summary>
/// A band along the way that its node came, thinner and fainter towards the end.
/// On the ground it only fades, and is as wide as what rolls there: a wheel's track.
/// </summary>
public sealed class Trail : FlatThing, ILateStep
{
    private const float AboveGround = 0.05f;

    private (Vector3 At, Vector3 Across, double Time)[] points = new (Vector3, Vector3, double)[24];
    private int newest, count;

    /// <summary>The more, the finer its curves.</summary>
    public int MostPoints { get => points.Length; init => points = new (Vector3, Vector3, double)[value]; }

    public bool IsOnGround { get; init; }

    /// <summary>How long a point of it is seen.</summary>
    public float Seconds { get; set; } = 0.3f;

    /// <summary>Half its width at the node, in metres.</summary>
    public float Width { get; set; } = 0.08f;

    public Colour Colour { get; set; } = Colour.White;

    /// <summary>Above 1 it glows.</summary>
    public float Brightness { get; set; } = 1;

    /// <summary>Off, what is there fades and nothing new is laid.</summary>
    public bool IsLaying { get; set; } = true;

    /// <summary>Takes away what was laid: for things that are put elsewhere.</summary>
    public void Clear() => count = 0;

    protected override void Enable()
    {
        Clear();
        base.Enable();
    }

    void ILateStep.LateStep()
    {
        while (count > 0 && Clock.Seconds - points[Oldest].Time > Seconds)
            count--;
        if (!IsLaying || (count > 0 && Clock.Seconds - points[newest].Time < Seconds / (MostPoints - 1)))
            return;
        newest = (newest + 1) % MostPoints;
        points[newest] = (Node.Position, Across, Clock.Seconds);
        count = Math.Min(count + 1, MostPoints);
    }

    protected override void AddTo(Puffs puffs)
    {
        var isHere = IsLaying || count == 0;
        var from = isHere ? Node.Position : points[newest].At;
        var across = isHere ? Across : points[newest].Across;
        for (var i = 0; i < count; i++)
        {
            var (at, turned, time) = points[(newest - i + MostPoints) % MostPoints];
            var left = 1 - (float)(Clock.Seconds - time) / Seconds;
            if (left > 0 && IsOnGround)
                Lay(puffs, from, at, (across + turned) / 2, Colour.Fade(Colour.Alpha * MathF.Sqrt(left)));
            else if (left > 0)
                puffs.Streak(Puff.Ribbon, at, from, Width * left, Colour.Fade(Colour.Alpha * left), Brightness);
            from = at;
            across = turned;
        }
    }

    /// <param name="across">of the wheel, not of its way: one that slides aside leaves a thin line, and no corners where it turns</param>
    private void Lay(Puffs puffs, Vector3 start, Vector3 end, Vector3 across, Colour colour)
    {
        var along = (end - start) with { Y = 0 } / 2;
        if (along.LengthSquared() < 1e-6f)
            return; // it stands
        puffs.Add(Puff.Ribbon, (start + along) with { Y = AboveGround }, across, along, Puffs.Lit(colour, Brightness), 0, PuffLayer.Ground);
    }

    private Vector3 Across => IsOnGround ? Node.ToWorldDirection(Vector3.UnitX) with { Y = 0 } * Width : default;

    private int Oldest => (newest - count + 1 + MostPoints) % MostPoints;
}
