namespace Engine;

/// <summary>The one screen that runs while everything else is held. See <see cref="App.Hold"/>.</summary>
public interface IGuest
{
    /// <summary>Real seconds. True when it has ended and the game may go on.</summary>
    bool Step(float seconds);
}
