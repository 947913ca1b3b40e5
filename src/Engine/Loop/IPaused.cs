namespace Engine;

/// <summary>A component that hears when the window is minimised or the machine sleeps, and when the player is back. Never at start-up.</summary>
public interface IPaused
{
    void Paused();
    void Resumed();
}
