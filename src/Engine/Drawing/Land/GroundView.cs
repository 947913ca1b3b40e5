namespace Engine;

/// <summary>Lays a piece of country into the world, as it is: its node's place does not matter.</summary>
public sealed class GroundView(Ground ground) : Component
{
    private static readonly List<GroundView> shown = [];

    static GroundView() => App.AtReset(shown.Clear);

    public Ground Ground { get; } = ground;

    /// <summary>Whatever ground is switched on.</summary>
    internal static IReadOnlyList<GroundView> Shown => shown;

    protected override void Enable() => shown.Add(this);

    protected override void Disable() => shown.Remove(this);
}
