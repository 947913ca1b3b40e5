namespace Game;

/// <summary>Fights for the player and stays where it was built.</summary>
public abstract class BaseTower : BaseDefender
{
    static BaseTower() => App.AtReset(static () => OnTowerShooted = null);

    /// <summary>After each attempt that pointed right.</summary>
    public static event Action<BaseTower, BaseUnit>? OnTowerShooted;

    protected override void CharacterShooted(BaseUnit characterToAttack)
    {
        base.CharacterShooted(characterToAttack);
        OnTowerShooted?.Invoke(this, characterToAttack);
    }
}
