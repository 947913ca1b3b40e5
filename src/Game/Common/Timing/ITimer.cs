namespace Game;

/// <summary>Counts seconds (float) or a time span.</summary>
public interface ITimer<T>
{
    T Current { get; }
    void AddTime(T addedTime);
    void Start(T time, Action? endCallback, Action<T>? timeChangedCallback = null);
    void Stop();
}
