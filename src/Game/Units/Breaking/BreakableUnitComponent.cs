namespace Game;

/// <summary>Lets a unit fall to pieces, which later sink into the ground.</summary>
public class BreakableUnitComponent : Component
{
    private const float Depth = -5;

    /// <summary>By the unit's upgrade level.</summary>
    public Dictionary<int, BreakableInfo> breakableUnitByUpgradeLevel = [];
    public float forceMagnitude = 20;
    public Vector3 additionalForceDirection;

    /// <summary>Seconds of sinking.</summary>
    public float hideDuration = 2;

    /// <summary>Real seconds until the whole model's parts vanish.</summary>
    public float disableObjectsDelay;

    /// <summary>Each piece is pushed away from the middle, and not all in one direction.</summary>
    public bool shouldBreakSpherically;
    public EffectGenerationInfo breakEffectGenerationInfo = new();

    private BreakableObject? breakableObject;
    private Node? replacedObject;

    public void Break(int upgradeLevel, Vector3 forceDirection)
    {
        if (breakableUnitByUpgradeLevel.TryGetValue(upgradeLevel, out var info))
            Break(info, forceDirection);
        breakEffectGenerationInfo.CreateAndPlayEffect();
    }

    /// <summary>Without pieces: it broke long ago.</summary>
    public void Remove(int upgradeLevel)
    {
        if (breakableUnitByUpgradeLevel.TryGetValue(upgradeLevel, out var info))
            info.disabledObjects.SetActive(false);
    }

    public void Hide()
    {
        breakableObject?.DisablePhysics();
        Node.MoveYTo(Depth, hideDuration).LinkTo(Node).OnDone(this, static broken => broken.RemovePieces());
    }

    private void Break(BreakableInfo info, Vector3 forceDirection)
    {
        replacedObject = info.replacedObject;
        breakableObject = info.breakableTemplate is { } template ? Create(template, info.spawnPoint) : info.breakableObject;
        if (shouldBreakSpherically)
            breakableObject?.BreakSpherically(forceMagnitude, additionalForceDirection);
        else
            breakableObject?.Break((additionalForceDirection + forceDirection).ToDirection() * forceMagnitude);
        Tweens.Delay(disableObjectsDelay, info.disabledObjects, static parts => parts.SetActive(false)).SetClock(TweenClock.Unpaused).LinkTo(Node);
    }

    private BreakableObject Create(ITemplate<BreakableObject> template, Node? spawnPoint)
    {
        var pieces = template.Create(spawnPoint ?? Node);
        if (spawnPoint is null)
            pieces.Node.Position = Node.Position;
        else
            pieces.Node.SetParent(Node);
        return pieces;
    }

    private void RemovePieces()
    {
        replacedObject?.Destroy();
        breakableObject.DestroyGameObject();
    }
}
