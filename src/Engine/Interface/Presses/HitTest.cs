namespace Engine;

/// <summary>Finds out what lies under a point.</summary>
internal static class HitTest
{
    /// <summary>The uppermost node of a branch that catches presses there.</summary>
    /// <param name="point">of the canvas, or of the world for panels that stand in it</param>
    public static Node? Find(Node node, Vector3 point)
    {
        if (node is not { IsActive: true, OwnRect: { } rect } || node.Get<Group>() is { IsEnabled: true, CatchesPresses: false })
            return null;
        if (node.Get<ClipArea>() is { IsEnabled: true } && !rect.Contains(point))
            return null;
        var children = rect.Branch.FindChildren();
        for (var i = children.Count - 1; i >= 0; i--)
        {
            if (Find(children[i].Node, point) is { } found)
                return found;
        }
        return Catches(node) && rect.Contains(point) ? node : null;
    }

    private static bool Catches(Node node)
    {
        foreach (var component in node.Components)
        {
            if (component.IsEnabled && component is Painted { CatchesPresses: true } or IClicked or IPressed or IDragged or IHovered)
                return true;
        }
        return false;
    }
}
