namespace Game;

/// <summary>Done by starting the game. One start counts for one task.</summary>
public sealed class GameEntryTaskState : TaskState<TaskSharedInfo>
{
    private static bool isSessionInitialized;

    static GameEntryTaskState() => App.AtReset(static () => isSessionInitialized = false);

    public override void Initialize(TaskSharedInfo sharedInfo)
    {
        if (isSessionInitialized)
            return;
        isSessionInitialized = true;
        AddOne();
    }

    public override void Dispose() { }
}
