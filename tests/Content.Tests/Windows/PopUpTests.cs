namespace Content.Tests;

public class PopUpTests
{
    /// <summary>A window that is only hidden must not lie invisibly over the others.</summary>
    [Fact]
    public void AHiddenOneLetsPressesThrough()
    {
        App.Reset(new AppOptions { Seed = 1 });
        var clicks = 0;
        var below = new Button { Action = () => clicks++, Rect = new Rect() };
        var window = new Plain();
        Scenes.Active.Add(new Node { Components = { new Pointers(), new TouchManager() } });
        Scenes.Active.Add(new Canvas { Children = { below, new PopUp(window, new WindowFrame("", 600)) } });
        window.Show(new BaseWindowInfo());
        Tap();
        Assert.Equal(0, clicks);
        window.Hide(isNeedDestroy: false);
        Tap();
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void EscapeReachesOnlyTheUppermostWindow()
    {
        App.Reset(new AppOptions { Seed = 1 });
        var (pauses, closings) = (0, 0);
        var pause = new IconButton(Icons.Pause) { Components = { Shortcut.Back } };
        pause.Button.Clicked += _ => pauses++;
        var frame = new WindowFrame("", 600);
        var window = new Plain();
        frame.Close!.Button.Clicked += _ =>
        {
            closings++;
            window.Hide(isNeedDestroy: false);
        };
        Scenes.Active.Add(new Node { Components = { new Pointers(), new TouchManager() } });
        Scenes.Active.Add(new Canvas { Children = { pause, new PopUp(window, frame) } });
        window.Show(new BaseWindowInfo());
        PressEscape();
        PressEscape(after: 0.1f); // a double press counts as one
        Assert.Equal((0, 1), (pauses, closings));
        PressEscape();
        Assert.Equal((1, 1), (pauses, closings));
    }

    private static void PressEscape(float after = 0.5f)
    {
        Pass(after);
        Keys.Set(Key.Escape, isHeld: true);
        Pass(0.05f);
        Keys.Set(Key.Escape, isHeld: false);
    }

    private static void Tap()
    {
        Pass(0.5f);
        Touches.Press(1, new Vector2(20));
        Pass(0.05f);
        Touches.Release(1, new Vector2(20));
        Pass(0.05f);
    }

    private static void Pass(float seconds)
    {
        for (var passed = 0f; passed < seconds; passed += 0.02f)
            App.Frame(0.02f);
    }

    private sealed class Plain : BaseWindow;
}
