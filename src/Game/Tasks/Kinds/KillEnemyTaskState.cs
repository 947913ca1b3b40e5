namespace Game;

/// <summary>Enemies who have fallen, whoever killed them and wherever they came from.</summary>
public class KillEnemyTaskState : TaskState<TaskLevelSharedInfo>
{
    public override void Initialize(TaskLevelSharedInfo sharedInfo) => Enemy.OnFell += Enemy_OnFell;

    public override void Dispose() => Enemy.OnFell -= Enemy_OnFell;

    protected virtual bool IsMeant(Enemy enemy, BaseUnit? killer) => true;

    private void Enemy_OnFell(Enemy enemy, BaseUnit? killer)
    {
        if (IsMeant(enemy, killer))
            AddOne();
    }
}
