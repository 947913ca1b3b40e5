namespace Game;

/// <summary>The burns that one fire has set. A unit is seen burning until the last of them is over.</summary>
internal sealed class Burns
{
    /// <summary>So many at once are usual.</summary>
    private const int Usual = 16;

    /// <summary>Of all fires.</summary>
    private static readonly Stack<PoisonFlame> spares = new(Usual);

    private readonly List<PoisonFlame> poisonFlames = new(Usual);

    public void Set(BaseUnit unit, BaseCharacter? owner, int count, float damage, float secondsBetween, EffectGenerationInfo effect)
    {
        var burn = spares.TryPop(out var spare) ? spare : new PoisonFlame();
        burn.Begin(unit, owner, count, damage, secondsBetween);
        poisonFlames.Add(burn);
        unit.UnitEffectsController.TryCreateEffect(UnitEffectType.Fire, effect, true, this, true);
    }

    /// <summary>Each frame.</summary>
    public void Tidy()
    {
        for (var i = poisonFlames.Count - 1; i >= 0; i--)
        {
            var burn = poisonFlames[i];
            if (!burn.IsCompleted)
                continue;
            poisonFlames.RemoveAt(i);
            if (burn.AffectedUnit is { } unit && !IsBurning(unit))
                unit.UnitEffectsController.RemoveEffect(UnitEffectType.Fire, true, this);
            burn.Forget();
            spares.Push(burn);
        }
    }

    private bool IsBurning(BaseUnit unit)
    {
        foreach (var burn in poisonFlames)
        {
            if (burn.AffectedUnit == unit)
                return true;
        }
        return false;
    }
}
