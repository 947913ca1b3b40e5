namespace Game;

public class Enemy : BaseCharacter
{
    public EnemyActivator enemyActivator = null!;

    public override CharacterActivator AttackActivator => enemyActivator;
    public override List<BaseUnit> VisibleEnemies => enemyActivator.VisibleEnemies;
}
