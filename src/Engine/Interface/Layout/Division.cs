namespace Engine;

/// <summary>How the children of a row or column share its length.</summary>
internal struct Division(float room, float gap)
{
    private float fixedSum, shares;
    private int count;

    /// <summary>All that has a size of its own, with the gaps.</summary>
    public readonly float Taken => fixedSum + gap * Math.Max(0, count - 1);

    /// <summary>What is left when nobody wants a share.</summary>
    public readonly float Left => shares > 0 ? 0 : room - Taken;

    /// <param name="measured">without any share</param>
    public void Add(Length length, float measured)
    {
        fixedSum += measured;
        shares += length.Share;
        count++;
    }

    public readonly float Of(Length length, float measured) =>
        measured + (length.Share > 0 ? MathF.Max(0, room - Taken) * length.Share / MathF.Max(1, shares) : 0);
}
