namespace Engine;

/// <summary>A band along the way that its node came, thinner and fainter towards the end.</summary>
public sealed class Trail : FlatThing, ILateStep
{
    private const int MostPoints = 24;

    private readonly (Vector3 At, double Time)[] points = new (Vector3, double)[MostPoints];
    private int newest, count;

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
        points[newest] = (Node.Position, Clock.Seconds);
        count = Math.Min(count + 1, MostPoints);
    }

    protected override void AddTo(Puffs puffs)
    {
        var from = IsLaying || count == 0 ? Node.Position : points[newest].At;
        for (var i = 0; i < count; i++)
        {
            var (at, time) = points[(newest - i + MostPoints) % MostPoints];
            var left = 1 - (float)(Clock.Seconds - time) / Seconds;
            if (left > 0)
                puffs.Streak(Puff.Ribbon, at, from, Width * left, Colour.Fade(Colour.Alpha * left), Brightness);
            from = at;
        }
    }

    private int Oldest => (newest - count + 1 + MostPoints) % MostPoints;
}
