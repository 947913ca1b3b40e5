namespace Game;

/// <summary>Barbed wire: it pricks whoever walks through, and holds him up.</summary>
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

    /// <summary>What is left of the speed of those who are in it.</summary>
    public float speedMultiplier = 1;

    private float currentDelay;

    public override void StartWork()
    {
        base.StartWork();
        currentDelay = 0;
    }

    protected override float Work()
    {
        currentDelay += Clock.FrameSeconds;
        var inside = enteredUnits.All;
        if (currentDelay <= damageDelay || inside.Count == 0)
            return 0;
        currentDelay = 0;
        var struck = inside.Count;
        var harm = TrapStrength.Grown(damage);
        for (var i = struck - 1; i >= 0; i--)
        {
            strikeEffect.CreateAndPlayEffect(inside[i].Position);
            inside[i].Hit(null, harm, false);
        }
        return struck * selfDamage;
    }

    protected override void UnitEntered(BaseUnit unit)
    {
        unit.Changes.Give(this, speed: speedMultiplier);
        stingersAnimation?.PlayForwards();
    }

    protected override void UnitLeft(BaseUnit unit)
    {
        unit.Changes.TakeBack(this);
        if (enteredUnits.All.Count == 0)
            stingersAnimation?.PlayBackwards();
    }
}
