namespace Content;

/// <summary>Shows when something comes again.</summary>
public interface IReloadableView
{
    void UpdateTimer(string timerText);
}
