namespace Game;

public interface IPausable
{
    void Pause();

    /// <param name="withMissedTime">Counts the time since the pause.</param>
    void Continue(bool withMissedTime = false);
}
