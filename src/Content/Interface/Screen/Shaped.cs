namespace Content;

/// <summary>
/// Lays its node out for an upright screen or for a wide one, at once and whenever the window gets another size:
/// <c>Components = { new Shaped(isWide => key.Rect.X = isWide ? 40 : 12) }</c>. What slides in and out rests where it woke:
/// let it slide on one node, and shape the node above it.
/// </summary>
public sealed class Shaped(Action<bool> lay) : Component
{
    /// <summary>Width by height from which on there is more room beside the upright column than within it.</summary>
    private const float WideFrom = 1.3f;

    public static bool IsWide => View.CanvasSize.X >= View.CanvasSize.Y * WideFrom;

    protected override void Wake()
    {
        Lay();
        View.Changed += Lay;
    }

    protected override void Destroyed() => View.Changed -= Lay;

    private void Lay() => lay(IsWide);
}
