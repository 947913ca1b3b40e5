namespace Game;

/// <summary>Somebody who points the player at things, and all that he points at.</summary>
internal sealed record MarkersUser(string Key, int Priority, bool ShowAlways, ITemplate<Node>? StaticArrow, ITemplate<Node>? DirectionArrow)
{
    public List<TargetMarker> Markers { get; } = [];

    public TargetMarker? MarkerOf(Node target)
    {
        foreach (var marker in Markers)
        {
            if (marker.Target == target)
                return marker;
        }
        return null;
    }

    public bool WantsAny()
    {
        foreach (var marker in Markers)
        {
            if (marker.IsWanted)
                return true;
        }
        return false;
    }
}
