namespace Game;

/// <summary>Barbed wire: it pricks whoever walks through.</summary>
public sealed class WireObstacle : WearingObstacle
{
    /// <summary>The barbs rise while somebody is in them.</summary>
    public TweenPlayer? stingersAnimation;

    /// <summary>Plays where it pricks somebody.</summary>
    public EffectGenerationInfo strikeEffect = new();

    /// <summary>To each unit, and to the wire itself for each of them.</summary>
    public float damage, selfDamage;

    /// <summary>Seconds between two strikes.</summary>
    public float damageDelay;

    private float currentDelay;

    public override void StartWork()
    {
        base.StartWork();
        currentDelay = 0;
    }

    protected override float Work()
    {
        currentDelay += Clock.FrameSeconds;
        if (currentDelay <= damageDelay || enteredUnits.Count == 0)
            return 0;
        currentDelay = 0;
        var struck = enteredUnits.Count;
        for (var i = struck - 1; i >= 0; i--)
        {
            strikeEffect.CreateAndPlayEffect(enteredUnits[i].Position);
            enteredUnits[i].Hit(null, damage, false);
        }
        return struck * selfDamage;
    }

    protected override void UnitEntered(BaseUnit unit) => stingersAnimation?.PlayForwards();

    protected override void UnitLeft(BaseUnit unit)
    {
        if (enteredUnits.Count == 0)
            stingersAnimation?.PlayBackwards();
    }
}
