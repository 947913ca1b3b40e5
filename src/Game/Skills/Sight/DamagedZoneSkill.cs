namespace Game;

/// <summary>Everybody in a tower's sight is hurt again and again.</summary>
public sealed class DamagedZoneSkill : Skill
{
    private const float FullCircle = 360;

    private readonly DamagedZoneSkillSettings settings;
    private readonly DamagedZoneEffect damagedZoneEffect;
    private readonly AngledTower? attachedAngledTower;
    private readonly DefenceUnitUpgrades? upgrades;

    /// <summary>Those in sight when it strikes: one who dies may take others with him.</summary>
    private readonly List<BaseUnit> hurt = [];
    private float currentTime;

    public DamagedZoneSkill(BaseCharacter character, DamagedZoneSkillSettings settings) : base(character)
    {
        this.settings = settings;
        damagedZoneEffect = settings.damagedZoneEffect.Create(character.Node);
        attachedAngledTower = character as AngledTower;
        if (attachedAngledTower is not { } tower)
        {
            CustomDebug.LogError($"Damaged zone ability attached to non angled player: {character.Node.Name}");
            return;
        }
        damagedZoneEffect.Initialize();
        damagedZoneEffect.ChangeParticlesSize(
            tower.DeactivateGunAngle is > 0 and < FullCircle ? 2 * tower.DeactivateGunAngle : FullCircle, tower.CurrentAttackRadius);
        if (settings.isEffectPlayingAlways)
            damagedZoneEffect.TryPlayEffect();
        upgrades = tower.Node.GetAbove<DefenceUnitUpgrades>();
        if (upgrades is not null)
            upgrades.OnUpgraded += DefenceUnitUpgrades_OnUpgraded;
        else
            CustomDebug.LogError($"Upgraded unit {tower} doesn't contain DefenceUnitUpgrades");
    }

    public override void UpdateSkill(float deltaTime)
    {
        currentTime += deltaTime;
        if (attachedAngledTower is not { } tower || currentTime < settings.damageInterval)
            return;
        currentTime = 0;
        var enemies = tower.VisibleEnemies;
        if (!settings.isEffectPlayingAlways)
            ShowFor(enemies.Count);
        hurt.Clear();
        hurt.AddRange(enemies);
        foreach (var enemy in hurt)
        {
            if (enemy.Exists() && enemy.IsAlive)
                enemy.Hit(tower, settings.damageAmount, false);
        }
    }

    public override void Release()
    {
        damagedZoneEffect.DestroyGameObject();
        upgrades?.OnUpgraded -= DefenceUnitUpgrades_OnUpgraded;
    }

    private void DefenceUnitUpgrades_OnUpgraded() =>
        damagedZoneEffect.ChangeParticlesSize(2 * attachedAngledTower!.DeactivateGunAngle, attachedAngledTower.CurrentAttackRadius);

    private void ShowFor(int enemiesCount)
    {
        if (enemiesCount > 0)
            damagedZoneEffect.TryPlayEffect();
        else
            damagedZoneEffect.TryStopEffect();
    }
}
