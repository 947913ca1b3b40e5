namespace Game.Tests;

/// <summary>Hits at once, or refuses.</summary>
internal sealed class Weapon : BaseBulletController
{
    public bool IsEmpty { get; set; }
    public List<BaseUnit?> Shots { get; } = [];

    public override bool Fire(BaseUnit? targetUnit, Vector3 direction, float bulletDamage, BaseCharacter character, float bulletRange, bool isCritical)
    {
        if (IsEmpty)
            return false;
        Shots.Add(targetUnit);
        targetUnit?.BulletCollided(character, bulletDamage, isCritical);
        return true;
    }
}
