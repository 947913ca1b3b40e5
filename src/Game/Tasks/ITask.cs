namespace Game;

/// <summary>Counts for one task of the player. Disposed, it counts no further.</summary>
public interface ITask : IDisposable
{
    /// <summary>With the new count.</summary>
    event Action<ITask, float>? OnProgressChanged;

    float CompletedCount { get; set; }
    TaskInfo TaskInfo { get; set; }

    /// <summary>Takes the player to where the task is done. False when it knows no better place than its part of the menu.</summary>
    bool TryFocus();

    string GetDescription(string pattern);
}
