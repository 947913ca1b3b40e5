namespace Game;

/// <summary>Ice in floes. Each cracks under every step, and breaks in the end; what then stands there falls into the water.</summary>
public sealed class FrozenLake : Component
{
    public EffectGenerationInfo crackEffectGenerateInfo = new();

    /// <summary>Looks of a floe, from whole to almost broken. It breaks after the last one.</summary>
    public List<Model> defaultCrackTextures = [];

    /// <summary>The floes, and how far each is cracked.</summary>
    public Dictionary<FrozenLakePart, int> partsBrokenIndexes = [];

    private readonly List<FrozenLakePart> parts = [];

    /// <summary>A floe has cracked, but holds.</summary>
    public event Action<FrozenLakePart>? OnCracked;

    public bool IsBroken(FrozenLakePart part) => partsBrokenIndexes[part] >= part.Textures.Count;

    public void AddBrokenPart(FrozenLakePart part, int add)
    {
        if (IsBroken(part))
            return;
        partsBrokenIndexes[part] += add;
        if (IsBroken(part))
        {
            part.Renderer.Node.IsOn = false;
            crackEffectGenerateInfo.CreateAndPlayEffect(part.GetParticleSpawnPosition(), Quaternion.Identity);
            return;
        }
        UpdateBrokenPart(part);
        OnCracked?.Invoke(part);
    }

    public void UpdateBrokenPart(FrozenLakePart part)
    {
        if (!IsBroken(part))
            part.Renderer.Model = part.Textures[partsBrokenIndexes[part]];
    }

    protected override void Wake()
    {
        parts.AddRange(partsBrokenIndexes.Keys);
        foreach (var part in parts)
        {
            part.OnEnter += Part_OnEnter;
            part.SetTextures(defaultCrackTextures);
            UpdateBrokenPart(part);
        }
    }

    protected override void Destroyed()
    {
        foreach (var part in parts)
            part.OnEnter -= Part_OnEnter;
    }

    /// <summary>A weight below 0 is the unit's own.</summary>
    private void Part_OnEnter(FrozenLakePart part, BaseUnit? unit, int weight)
    {
        if (unit?.GetUnitComponent<LakeUnitComponent>() is not { } own)
            AddBrokenPart(part, weight < 0 ? 1 : weight);
        else if (!own.isCanFlyAboveLake)
            AddBrokenPart(part, own.frozenLakeWeight);
    }
}
