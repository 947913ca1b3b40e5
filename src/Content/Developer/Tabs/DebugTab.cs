namespace Content;

/// <summary>One page of the <see cref="TabsDebugWindow"/>.</summary>
public sealed class DebugTab : Component
{
    public required string TabName { get; init; }
}
