namespace Content;

/// <summary>Holds the far end of a bolt where its flight began.</summary>
internal sealed class Tether(Lightning bolt) : Component
{
    protected override void Enable() => bolt.To = Node.Position;
}
