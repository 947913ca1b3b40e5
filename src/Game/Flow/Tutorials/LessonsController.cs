namespace Game;

/// <summary>Takes the player through a level's lessons, one after the other.</summary>
public abstract class LessonsController : Component, IFrameStep
{
    protected readonly List<BaseState> stateSequence = [];
    protected int currentStateIndex;

    private float untilStart;

    protected BaseState? CurrentState => currentStateIndex < stateSequence.Count ? stateSequence[currentStateIndex] : null;

    private static bool IsPlayed =>
        PlayerController.IsInstanceExist && PlayerController.Instance.MainPointToFollow is { CanMove: true }
        && LevelManager.Instance.CurrentLevel is { IsDecided: false };

    void IFrameStep.FrameStep()
    {
        if (CurrentState is not { } state || !IsPlayed)
            return;
        if (state.IsStarted)
        {
            state.Tick(Clock.FrameSeconds);
            return;
        }
        untilStart -= Clock.FrameSeconds;
        if (untilStart > 0)
            return;
        state.StartState();
        if (state.IsStarted)
            StateStarted(state);
    }

    protected override void Destroyed() => stateSequence.ForEach(static state => state.Dispose());

    protected void Begin(params ReadOnlySpan<BaseState> states)
    {
        stateSequence.AddRange(states);
        foreach (var state in states)
            state.OnStateCompleted += StateCompleted;
    }

    /// <summary>It starts after its delay.</summary>
    protected virtual void StartSystem(int index)
    {
        currentStateIndex = index;
        untilStart = stateSequence[index].DelayToStart;
    }

    protected virtual void StateStarted(BaseState state) { }

    protected virtual void StateCompleted()
    {
        currentStateIndex++;
        if (CurrentState is null)
            AllStatesCompleted();
        else
            StartSystem(currentStateIndex);
    }

    protected abstract void AllStatesCompleted();
}
