using System.Globalization;

namespace Game;

/// <summary>One kind of task: it listens to the game from <see cref="Initialize"/> on, and adds up what the player does.</summary>
public abstract class TaskState<TShared> : ITask, IInitializable<TShared> where TShared : TaskSharedInfo
{
    private const string NumberPattern = "<color=#F4692A>{0}</color>";

    private float completedCount;

    public event Action<ITask, float>? OnProgressChanged;

    public float CompletedCount
    {
        get => completedCount;
        set
        {
            completedCount = value;
            OnProgressChanged?.Invoke(this, value);
        }
    }

    public TaskInfo TaskInfo { get; set; } = new();

    /// <summary>The goal, as descriptions show it.</summary>
    protected string Goal => string.Format(CultureInfo.InvariantCulture, NumberPattern, Amount.Text((int)TaskInfo.count));

    public abstract void Initialize(TShared sharedInfo);

    /// <summary>Also for a task that never began, as it belongs to another scene.</summary>
    public abstract void Dispose();

    public virtual bool TryFocus() => false;

    public virtual string GetDescription(string pattern) => string.Format(CultureInfo.InvariantCulture, pattern, Goal);

    protected void Add(float amount) => CompletedCount += amount;

    protected void AddOne() => Add(1);
}
