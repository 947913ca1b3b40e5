namespace Game;

/// <summary>Loses parts as its health falls.</summary>
public sealed class BodyPartsByHealthComponent : UnitComponent
{
    public List<LoseBodyPartInfo> brokenPartsByHealthFactor = [];
    public MinMaxValue force = new();

    /// <summary>Pieces fly away from here; without it, backwards.</summary>
    public Node? forcePoint;

    private readonly HashSet<BodyPartBone> brokenBones = [], allBones = [];

    /// <summary>Not yet lost, lowest first.</summary>
    private readonly List<LoseBodyPartInfo> currentPartsToLose = [];

    public override void Initialize(BaseUnit unit)
    {
        base.Initialize(unit);
        brokenPartsByHealthFactor.Sort(static (one, other) => one.healthFactor.CompareTo(other.healthFactor));
        foreach (var bone in brokenPartsByHealthFactor.SelectMany(static info => info.bones))
        {
            if (allBones.Add(bone))
                bone.Initialize();
        }
        Respawn();
    }

    public override void Respawn()
    {
        brokenBones.Clear();
        currentPartsToLose.Clear();
        foreach (var info in brokenPartsByHealthFactor)
        {
            var copy = info.ShallowCopy();
            copy.bones = [.. info.bones];
            currentPartsToLose.Add(copy);
        }
        foreach (var bone in allBones)
            bone.Reinitialize();
    }

    /// <summary>A heavy hit may pass several thresholds.</summary>
    public override void Hit()
    {
        while (currentPartsToLose.Count > 0 && attachedUnit.CurrentHealthFactor <= currentPartsToLose[^1].healthFactor)
        {
            var lost = currentPartsToLose[^1];
            currentPartsToLose.RemoveAt(currentPartsToLose.Count - 1);
            Lose(lost);
            foreach (var waiting in currentPartsToLose)
                waiting.bones.RemoveAll(brokenBones.Contains);
            currentPartsToLose.RemoveAll(static waiting => waiting.bones.Count == 0);
        }
    }

    public override void ModelStartHiding()
    {
        foreach (var bone in allBones)
            bone.StartHide();
    }

    /// <summary>One bone may be drawn twice; it is pushed again then.</summary>
    private void Lose(LoseBodyPartInfo info)
    {
        if (!info.isRandom)
        {
            foreach (var bone in info.bones)
                Break(bone);
            return;
        }
        for (var i = 0; i < info.randomCount && info.bones.Count > 0; i++)
            Break(Dice.Looks.Pick(info.bones));
    }

    private void Break(BodyPartBone bone)
    {
        brokenBones.Add(bone);
        var direction = forcePoint is null ? -Node.Forward : (bone.Node.Position - forcePoint.Position).ToDirection();
        bone.Broke(direction * Dice.Looks.Between(force.minValue, force.maxValue));
    }
}
