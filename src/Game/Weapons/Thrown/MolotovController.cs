namespace Game;

public sealed class MolotovController : GrenadeController
{
    /// <summary>Of the fire, in seconds.</summary>
    public float delayBetweenHits, duration;

    /// <summary>Of the burns that it sets.</summary>
    public int poisonsCount;
    public float timeBetweenPoisonFlame;

    protected override void GrenadeThrown(int index, BaseGrenade grenade)
    {
        base.GrenadeThrown(index, grenade);
        (grenade as Molotov)?.Prepare(delayBetweenHits, duration, poisonsCount, timeBetweenPoisonFlame);
    }
}
