namespace Game.Tests;

/// <summary>A scene with what windows need, on top of the game's data.</summary>
public abstract class UiTest : DataTest
{
    protected UiTest()
    {
        Input = new Pointers();
        Root = new Canvas();
        Scenes.Active.Add(new Node("Input") { Components = { Input, new TouchManager() } });
        Scenes.Active.Add(Root);
    }

    protected Pointers Input { get; }
    protected Canvas Root { get; }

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
