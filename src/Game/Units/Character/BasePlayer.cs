namespace Game;

/// <summary>Fights for the player and moves with the squad.</summary>
public class BasePlayer : BaseDefender
{
    /// <summary>Degrees between legs and chest.</summary>
    private const float MostTwist = 110, TwistSlack = 25;

    private static readonly Parameter BackwardHashKey = "IsBackward";

    public PlayerUnitType characterType;
    public PlayerActivator playerActivator = null!;
    public EffectHandler? upgradeEffect;
    public bool shouldResetRechargeTimerWhenNotInFight = true;

    /// <summary>Stands on the ground without being moved.</summary>
    public bool shouldApplyGravityBySelf;

    static BasePlayer() => App.AtReset(static () => OnCharacterShooted = null);

    /// <summary>After each attempt that pointed right.</summary>
    public static event Action<BasePlayer, BaseUnit>? OnCharacterShooted;

    public PlayerUnitType CharacterType => characterType;
    public PlayerActivator PlayerActivator => playerActivator;
    public override CharacterActivator AttackActivator => playerActivator;
    public override List<BaseUnit> VisibleEnemies => playerActivator.VisibleEnemies;
    protected override bool IsTimerResetAfterFight => shouldResetRechargeTimerWhenNotInFight;

    public override void PhysicsStep()
    {
        if (isAlive && shouldApplyGravityBySelf)
            TryToApplyGravity(Vector3.Zero, false, 0);
        base.PhysicsStep();
    }

    public override void Kill(BaseUnit? killer)
    {
        base.Kill(killer);
        playerActivator.KillPlayer();
    }

    public override void MoveCharacter(Vector3 point, float yOffset, bool isConstantSpeed, bool isNeedChangeRotation)
    {
        if (enemy is not null && isNeedChangeRotation)
            isBackward = IsAwayFrom(enemy, point);
        base.MoveCharacter(point, yOffset, isConstantSpeed, isNeedChangeRotation);
        if (enemy is not null)
            SetBodyRotation((Position - enemy.Position) with { Y = 0 }, false);
    }

    public override void SetMovementAnimation(float distance)
    {
        base.SetMovementAnimation(distance);
        Animator?.SetBool(BackwardHashKey, isBackward);
    }

    /// <summary>By the level of its card.</summary>
    public virtual void TryUpgrade(UpgradeSettings? upgradeSettings, int upgradeLevelNumber)
    {
        if (upgradeSettings is null)
            return;
        foreach (var info in upgradeSettings.upgradedParametersInfos.infos)
            TryUpgradeCharacterParameter(info);
        ChangeUpgradeLevel(upgradeLevelNumber);
    }

    public virtual void PlayUpgradeEffect() => upgradeEffect?.PlayEffectWithoutDestroy();

    /// <summary>Takes over the saved values. A record without any is given the unit's own, which it then shares.</summary>
    public void ApplySavedCharacterParameters(SavedCharacterParametersInfo savedCharacterParametersInfo)
    {
        var saved = savedCharacterParametersInfo.characterParametersInfos;
        if (saved.Count == 0)
        {
            saved.AddRange(parameters.Values);
            return;
        }
        foreach (var parameter in saved)
            SetCharacterParameter(parameter.type, parameter.value);
        ChangeUpgradeLevel(savedCharacterParametersInfo.upgradeLevelNumber);
    }

    protected override void CharacterShooted(BaseUnit characterToAttack)
    {
        base.CharacterShooted(characterToAttack);
        OnCharacterShooted?.Invoke(this, characterToAttack);
    }

    protected override void OnParachuteLand()
    {
        base.OnParachuteLand();
        playerActivator.RespawnPlayer();
    }

    /// <summary>His legs turn round when his chest could not follow them any more, and turn back a little later, or he would dance on the border.</summary>
    private bool IsAwayFrom(BaseUnit target, Vector3 point)
    {
        var (way, aim) = (point - Position, target.Position - Position);
        return (way with { Y = 0 }).AngleTo(aim with { Y = 0 }) > (isBackward ? MostTwist - TwistSlack : MostTwist);
    }
}
