namespace Game;

/// <summary>How hard it is hit: less while the squad is away, and by how much of its health is gone.</summary>
public partial class InGameBase
{
    /// <summary>How the factor comes and goes when the squad leaves and returns.</summary>
    public TweenAnimationInfo changeDamageMultiplayerAnimationInfo = new();

    private readonly object changeDamageId = new();
    private float distanceFromBaseForReduceDamage, baseTakenDamageMultiplayer = 1;
    private float takenDamageCurrentMultiplayer = 1, baseTakenDamageMultiplierByHealthCount = 1;
    private bool previousIsPlayerInReduceRange;

    private bool IsPlayerInReduceRange =>
        PlayerTransform is { } squad && Vector3.Distance(squad.Position, Node.Position) > distanceFromBaseForReduceDamage;

    /// <summary>A factor for the damage that it takes while the squad is farther away than this.</summary>
    public void SetReduceDamageValues(float distanceFromBase, float damageMultiplayer) =>
        (distanceFromBaseForReduceDamage, baseTakenDamageMultiplayer) = (distanceFromBase, damageMultiplayer);

    public override void Hit(BaseUnit? owner, float damage, bool isCritical)
    {
        damage = takenDamageCurrentMultiplayer * damage * baseTakenDamageMultiplierByHealthCount;
        if (AbTestController.BaseTakenDamageMultiplierFromBosses is not 1 and var fromBosses && owner is Enemy { IsBoss: true })
            damage *= fromBosses;
        base.Hit(owner, damage, isCritical);
        TryOfferHealing();
        TryCrumble();
        OnHealthChanged?.Invoke(CurrentHealth);
    }

    private void FollowPlayerDistance()
    {
        var isAway = IsPlayerInReduceRange;
        if (isAway != previousIsPlayerInReduceRange)
            ChangeDamageMultiplayer(isAway ? baseTakenDamageMultiplayer : 1);
        previousIsPlayerInReduceRange = isAway;
    }

    private void ChangeDamageMultiplayer(float target)
    {
        Tweens.Kill(changeDamageId);
        var info = changeDamageMultiplayerAnimationInfo;
        info.Setup(Tweens.Value(this, takenDamageCurrentMultiplayer, target, info.Duration,
            static (home, factor) => home.takenDamageCurrentMultiplayer = factor), changeDamageId).LinkTo(Node);
    }

    private void UpdateTakenDamageMultiplierByHealthCount()
    {
        if (AbTestController.DamageMultiplayerByHealthFactor is { } remote)
            baseTakenDamageMultiplierByHealthCount = remote.multiplierCurveByHealthFactor.At(1 - CurrentHealthFactor);
    }
}
