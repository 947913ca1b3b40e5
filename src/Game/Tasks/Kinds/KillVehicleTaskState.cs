namespace Game;

public sealed class KillVehicleTaskState : KillEnemyTaskState
{
    protected override bool IsMeant(BaseUnit enemy) => enemy is EnemyVehicle;
}
