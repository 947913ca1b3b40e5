namespace Game;

/// <summary>Battles won, in any mode. Each counts as soon as it is decided: whoever closes the game during the celebration loses nothing.</summary>
public class LevelVictoryTaskState : TaskState<TaskLevelSharedInfo>
{
    public override void Initialize(TaskLevelSharedInfo sharedInfo) => LevelManager.OnLevelPrepareEnd += LevelManager_OnLevelPrepareEnd;

    public override void Dispose() => LevelManager.OnLevelPrepareEnd -= LevelManager_OnLevelPrepareEnd;

    private void LevelManager_OnLevelPrepareEnd(bool isWin)
    {
        if (isWin)
            AddOne();
    }
}
