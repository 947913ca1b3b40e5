namespace Game;

/// <summary>Enemies of the waves, whoever killed them.</summary>
public class KillEnemyTaskState : TaskState<TaskLevelSharedInfo>
{
    public override void Initialize(TaskLevelSharedInfo sharedInfo) => WaveController.OnBaseUnitCreated += WaveController_OnBaseUnitCreated;

    public override void Dispose() => WaveController.OnBaseUnitCreated -= WaveController_OnBaseUnitCreated;

    protected virtual bool IsMeant(BaseUnit enemy) => true;

    private void WaveController_OnBaseUnitCreated(BaseUnit enemy)
    {
        if (IsMeant(enemy))
            enemy.OnKill += AddOne;
    }
}
