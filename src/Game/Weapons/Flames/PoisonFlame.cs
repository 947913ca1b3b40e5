namespace Game;

/// <summary>Goes on hurting a unit a few times after a fire has touched it.</summary>
public sealed class PoisonFlame
{
    private readonly ForwardTimer timer = new();
    private readonly Action timeCompleted;

    private Held<BaseUnit> affectedUnit;
    private BaseCharacter? owner;
    private float damage, durationBetweenPoisons;
    private int count;

    public PoisonFlame() => timeCompleted = TimeCompleted;

    public PoisonFlame(BaseUnit affectedUnit, BaseCharacter? owner, int count, float damage, float durationBetweenPoisons) : this() =>
        Begin(affectedUnit, owner, count, damage, durationBetweenPoisons);

    /// <summary>Null once it is gone.</summary>
    public BaseUnit? AffectedUnit => affectedUnit.Value;

    /// <summary>The last one has come.</summary>
    public bool IsCompleted { get; set; }

    /// <param name="owner">has the credit for it</param>
    /// <param name="durationBetweenPoisons">in seconds, also before the first one</param>
    public void Begin(BaseUnit affectedUnit, BaseCharacter? owner, int count, float damage, float durationBetweenPoisons)
    {
        this.affectedUnit = affectedUnit;
        this.owner = owner;
        this.count = count;
        this.damage = damage;
        this.durationBetweenPoisons = durationBetweenPoisons;
        IsCompleted = false;
        timer.Start(durationBetweenPoisons, timeCompleted);
    }

    /// <summary>Whom it concerned may go, and his level with him.</summary>
    public void Forget() => (affectedUnit, owner) = (default, null);

    public void TimeCompleted()
    {
        count--;
        AffectedUnit?.BulletCollided(owner, damage, false);
        if (count <= 0)
            IsCompleted = true;
        else
            timer.Start(durationBetweenPoisons, timeCompleted);
    }
}
