namespace Game;

/// <summary>Several muzzles that fire one after another. A new volley may begin before the last one ends.</summary>
public sealed class GunBulletController : BulletController, IFrameStep
{
    /// <summary>The muzzles: their +z lies along the barrel.</summary>
    public List<Node> bulletPoints = [];

    /// <summary>They are so far apart that somebody near could stand between their barrels: each shot flies to him from where it begins.</summary>
    public bool meetAtTarget;

    /// <summary>Seconds, also before the first one.</summary>
    public float delayBetweenBullets;

    /// <summary>Seen at each muzzle when that one fires.</summary>
    public EffectGenerationInfo? muzzleEffect;

    private readonly List<Volley> volleys = [];

    /// <summary>Forced volleys do not count.</summary>
    public bool IsInAttack => volleys.Exists(static volley => !volley.IsForced);
    public override int BulletsCount => bulletPoints.Count;

    public override void Initialize(BaseCharacter character)
    {
        connectedCharacter?.OnIsInFight -= Character_OnIsInFight;
        base.Initialize(character);
        character.OnIsInFight += Character_OnIsInFight;
    }

    /// <summary>Along its barrels, which follow the character's target. At anybody else it shoots aside.</summary>
    public override bool Fire(BaseUnit? targetUnit, Vector3 direction, float bulletDamage, BaseCharacter character, float bulletRange, bool isCritical)
    {
        var aside = !meetAtTarget && targetUnit == character.TargetUnit ? null : targetUnit;
        volleys.Add(new Volley(character, bulletDamage, bulletRange, isCritical, IsForced: false) { Aside = aside });
        return true;
    }

    /// <summary>Leaving the fight does not stop it.</summary>
    public void ForceFire(float bulletDamage, BaseCharacter character, float bulletRange, bool isCritical) =>
        volleys.Add(new Volley(character, bulletDamage, bulletRange, isCritical, IsForced: true));

    public void StopAttack() => volleys.RemoveAll(static volley => !volley.IsForced);

    public void ForceStopAttack() => volleys.Clear();

    void IFrameStep.FrameStep()
    {
        for (var i = 0; i < volleys.Count; i++)
        {
            var volley = volleys[i];
            volley.Seconds += Clock.FrameSeconds;
            for (; volley.NextMuzzle < bulletPoints.Count && volley.Seconds >= delayBetweenBullets; volley.NextMuzzle++)
            {
                volley.Seconds -= delayBetweenBullets;
                var muzzle = bulletPoints[volley.NextMuzzle];
                var way = volley.Aside.Value is { } other ? volley.Character.GetCenterPositionForUnit(other) - muzzle.Position : muzzle.Forward;
                FireBullet(muzzle.Position, way, volley.Character, volley.Damage, volley.IsCritical, volley.Range, scatterAngle);
                muzzleEffect?.CreateAndPlayEffect(muzzle.Position, muzzle.Rotation);
            }
            volleys[i] = volley;
        }
        volleys.RemoveAll(IsOver);
    }

    protected override void Destroyed() => connectedCharacter?.OnIsInFight -= Character_OnIsInFight;

    private Predicate<Volley> IsOver => field ??= volley => volley.NextMuzzle >= bulletPoints.Count;

    private void Character_OnIsInFight(bool isInFight)
    {
        if (!isInFight)
            StopAttack();
    }

    private record struct Volley(BaseCharacter Character, float Damage, float Range, bool IsCritical, bool IsForced)
    {
        public int NextMuzzle;
        public Held<BaseUnit> Aside;

        /// <summary>Since the last bullet.</summary>
        public float Seconds;
    }
}
