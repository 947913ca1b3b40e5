namespace Content.Tests;

/// <summary>A new game with an empty scene, a canvas, and what windows need.</summary>
public abstract class InterfaceTest
{
    protected InterfaceTest()
    {
        AllContent.Register();
        App.Reset(new AppOptions { Seed = 1, StartDate = new DateTime(2025, 3, 7, 14, 5, 9) });
        PlexaApp.init(new OwnSdk());
        Input = new Pointers();
        Root = new Canvas();
        Scenes.Active.Add(new Node("Input") { Components = { Input, new TouchManager() } });
        Scenes.Active.Add(Root);
    }

    protected static PlexaGameConfig Config => PlexaDefaultConfig.Config;

    protected Pointers Input { get; }
    protected Canvas Root { get; }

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
