namespace Game;

/// <summary>Loses parts as its health falls.</summary>
public sealed class BodyPartsByHealthComponent : UnitComponent
{
    public List<LoseBodyPartInfo> brokenPartsByHealthFactor = [];
    public MinMaxValue force = new();

    /// <summary>Pieces fly away from here; without it, backwards.</summary>
    public Node? forcePoint;

    private readonly HashSet<BodyPartBone> brokenBones = [], allBones = [];

    /// <summary>Of the part that is being lost.</summary>
    private readonly List<BodyPartBone> wholeBones = [];

    /// <summary>So many of <see cref="brokenPartsByHealthFactor"/>, which begin with the lowest, are still to come.</summary>
    private int partsToLose;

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
        partsToLose = brokenPartsByHealthFactor.Count;
        foreach (var bone in allBones)
            bone.Reinitialize();
    }

    /// <summary>A heavy hit may pass several thresholds.</summary>
    public override void Hit()
    {
        while (partsToLose > 0 && attachedUnit.CurrentHealthFactor <= brokenPartsByHealthFactor[partsToLose - 1].healthFactor)
            Lose(brokenPartsByHealthFactor[--partsToLose]);
    }

    public override void ModelStartHiding()
    {
        foreach (var bone in allBones)
            bone.StartHide();
    }

    /// <summary>One bone may be drawn twice; it is pushed again then.</summary>
    private void Lose(LoseBodyPartInfo info)
    {
        wholeBones.Clear();
        foreach (var bone in info.bones)
        {
            if (!brokenBones.Contains(bone))
                wholeBones.Add(bone);
        }
        if (!info.isRandom)
        {
            foreach (var bone in wholeBones)
                Break(bone);
            return;
        }
        for (var i = 0; i < info.randomCount && wholeBones.Count > 0; i++)
            Break(Dice.Looks.Pick(wholeBones));
    }

    private void Break(BodyPartBone bone)
    {
        brokenBones.Add(bone);
        var direction = forcePoint is null ? -Node.Forward : (bone.Node.Position - forcePoint.Position).ToDirection();
        bone.Broke(direction * Dice.Looks.Between(force.minValue, force.maxValue));
    }
}
