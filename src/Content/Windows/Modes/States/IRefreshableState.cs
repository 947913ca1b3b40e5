namespace Content;

/// <summary>A mode that gives something anew from time to time.</summary>
public interface IRefreshableState
{
    event Action? OnTimerEnded;
}
