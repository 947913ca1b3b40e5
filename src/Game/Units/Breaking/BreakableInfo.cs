namespace Game;

/// <summary>What breaks when a unit of some level does.</summary>
public sealed class BreakableInfo
{
    /// <summary>Parts of the whole model, which the pieces replace.</summary>
    public List<Node> disabledObjects = [];

    /// <summary>The pieces, made anew when they are needed; or else those that are there already.</summary>
    public ITemplate<BreakableObject>? breakableTemplate;
    public BreakableObject? breakableObject;

    /// <summary>Where new pieces appear, if not at the unit.</summary>
    public Node? spawnPoint;

    /// <summary>Goes away with the pieces.</summary>
    public Node? replacedObject;
}
