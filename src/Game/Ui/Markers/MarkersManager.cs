namespace Game;

/// <summary>Arrows that lead the player to what matters: one over a target in view, one beside the squad towards a target out of view.</summary>
public sealed class MarkersManager : Singleton<MarkersManager>
{
    /// <summary>Only the users with the highest priority among those that want arrows are drawn, and those that always are.</summary>
    public void RegisterMarkersUser(
        string markerUserKey, int priority, ITemplate<Node>? staticArrowPrefab = null, ITemplate<Node>? directionArrowPrefab = null, bool showAlways = false) { }

    /// <summary>Its arrows go at once.</summary>
    public void UnregisterMarkersUser(string markersUserKey) { }

    /// <summary>False for a user who is not registered.</summary>
    public bool TrySetArrowState(string markersUserKey, Node arrowTarget, bool shouldShowDirectionMarker, bool shouldShowStaticMarker) => true;
}
