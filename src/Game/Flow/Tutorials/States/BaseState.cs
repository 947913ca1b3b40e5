namespace Game;

/// <summary>One lesson of a level. What is done already needs no lesson: then it ends as it starts.</summary>
public abstract class BaseState : IDisposable
{
    private const string TutorialName = "first_level";

    private bool isCompleted;

    public event Action? OnStateCompleted;

    public bool IsStarted { get; private set; }

    /// <summary>What it asks for.</summary>
    public abstract string TutorialText { get; }

    /// <summary>Where the player has to go, if anywhere.</summary>
    public abstract Vector3? MainPurposePosition { get; }

    /// <summary>Seconds after the step before it.</summary>
    public abstract float DelayToStart { get; }

    /// <summary>False for a step of a saved level that needs the one before it once more.</summary>
    public virtual bool CanBeStarted => true;

    protected abstract bool IsGoalReached { get; }

    public void StartState()
    {
        IsStarted = true;
        if (IsGoalReached)
            StateCompleted();
        else
            Begin();
    }

    public virtual void Tick(float deltaTime) { }

    /// <summary>Once, whoever else says so, too.</summary>
    public void StateCompleted()
    {
        if (isCompleted)
            return;
        isCompleted = true;
        Dispose();
        PlexaController.TrackTutorialStep(TutorialName, GetType().Name.ToSnakeCase());
        OnStateCompleted?.Invoke();
    }

    /// <summary>Ends it without a word.</summary>
    public void Dispose()
    {
        if (!IsStarted)
            return;
        IsStarted = false;
        End();
    }

    protected abstract void Begin();

    /// <summary>Also for one that had nothing to do, and never began.</summary>
    protected abstract void End();
}
