namespace Game.Tests;

/// <summary>A game that goes on only as far as the test lets it, and a finger on its screen.</summary>
public abstract class SteppedTest
{
    protected static PlexaGameConfig Config => PlexaDefaultConfig.Config;

    protected static void Frame(int count = 1)
    {
        for (var i = 0; i < count; i++)
            App.Frame(Clock.PhysicsStep);
    }

    protected static void Pass(float seconds) => Frame((int)MathF.Ceiling(seconds / Clock.PhysicsStep));

    protected static void Tap(Vector2 point)
    {
        Touches.Press(1, point);
        Frame();
        Touches.Release(1, point);
        Frame();
    }

    /// <summary>A part that takes its time to come and go.</summary>
    protected static ScaleAnimation Moving(float seconds) => new()
    {
        showUiAnimationInfo = new(seconds, 0) { isNeedIgnoreTimeScale = true }, hideUiAnimationInfo = new(seconds, 0) { isNeedIgnoreTimeScale = true },
    };
}
