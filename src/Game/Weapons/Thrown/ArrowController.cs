namespace Game;

public sealed class ArrowController : BaseBulletController
{
    public ITemplate<Arrow>? arrowPrefab;

    /// <summary>Metres of height for each metre of distance.</summary>
    public float controlPointYOffset;

    public override void Initialize(BaseCharacter character)
    {
        base.Initialize(character);
        CurrentBulletPrefab ??= arrowPrefab;
    }

    public override bool Fire(BaseUnit? targetUnit, Vector3 direction, float bulletDamage, BaseCharacter character, float bulletRange, bool isCritical)
    {
        FireArrow(Node.Position, character, bulletDamage, isCritical, targetUnit);
        return true;
    }

    /// <param name="targetUnit">for shots besides those that the character aims himself</param>
    public Arrow? FireArrow(Vector3 position, BaseCharacter character, float bulletDamage, bool isCritical, BaseUnit? targetUnit = null)
    {
        if (CurrentBulletPrefab is not { } prefab || (character.CharacterToShoot ?? targetUnit) is not { } target)
            return null;
        var arrow = (Arrow)Pool.Take(prefab, position, Node.Rotation);
        arrow.Initialize(isCritical);
        arrow.Fire(target, bulletDamage, controlPointYOffset, character);
        return arrow;
    }
}
