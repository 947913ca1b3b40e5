using SkiaSharp;

namespace Engine.Tests;

public class PaintTests : EngineTest
{
    private static readonly PanelStyle red = Plate(0xFF0000), blue = Plate(0x0000FF);

    private readonly Node canvas = new Canvas();
    private readonly SKSurface surface = SKSurface.Create(new SKImageInfo(108, 192));

    public PaintTests() => Scenes.Active.Add(canvas);

    private static PanelStyle Plate(Colour colour) => new(colour, colour, colour) { Outline = 0, Depth = 0, Gloss = 0, Rim = 0, Shadow = 0, Radius = 0 };

    private void Paint(int frames = 1)
    {
        for (var i = 0; i < frames; i++)
        {
            App.Frame(0.02f);
            surface.Canvas.Clear(SKColors.White);
            surface.Canvas.Save();
            surface.Canvas.Scale(0.1f);
            Canvases.Paint(surface.Canvas);
            surface.Canvas.Restore();
        }
    }

    /// <summary>What is seen at a point of the canvas.</summary>
    private string At(float x, float y)
    {
        using var picture = surface.Snapshot();
        using var pixels = picture.PeekPixels();
        return pixels.GetPixelColor((int)(x / 10), (int)((1920 - y) / 10)).ToString()[3..];
    }

    [Fact]
    public void WhatStandsStillStillShowsEveryChange()
    {
        var panel = new Panel(red) { Rect = new Rect(200, 200) { At = Spot.BottomLeft } };
        var group = new Group { Children = { panel, new Panel(blue) { Rect = new Rect(100, 100) { At = Spot.BottomLeft } } } };
        canvas.Children.Add(group);
        Paint(40); // long enough for everything to be one picture
        Assert.Equal(("0000ff", "ff0000", "ffffff"), (At(50, 50), At(150, 150), At(250, 50)));
        panel.Node.LocalPosition += new Vector3(100, 0, 0);
        Paint();
        Assert.Equal(("ffffff", "ff0000"), (At(50, 150), At(250, 50)));
        panel.Style = blue;
        Paint();
        Assert.Equal("0000ff", At(250, 50));
        panel.Colour = 0x000000;
        Paint();
        Assert.Equal("000000", At(250, 50));
        group.Alpha = 0;
        Paint();
        Assert.Equal("ffffff", At(250, 50));
        group.Alpha = 1;
        panel.Node.Order = 1;
        Paint(40);
        Assert.Equal("000000", At(150, 50));
        panel.Node.IsOn = false;
        Paint();
        Assert.Equal("ffffff", At(250, 50));
    }

    [Fact]
    public void YPointsUpAndTurnsGoAgainstTheClock()
    {
        canvas.Children.Add(new Panel(red) { Rect = new Rect(400, 40) { At = Spot.BottomLeft, Pivot = Spot.Left, X = 500, Y = 1000 } });
        var panel = canvas.Children[0];
        panel.LocalAngles = new Vector3(0, 0, 90);
        Paint();
        Assert.Equal(("ff0000", "ffffff"), (At(500, 1200), At(700, 1020)));
        Assert.True(panel.Rect.Contains(new Vector2(500, 1200)));
        panel.LocalScale = new Vector3(0.25f);
        Paint(5);
        Assert.Equal("ffffff", At(500, 1200));
    }

    [Fact]
    public void AClipAreaHidesWhatReachesOut()
    {
        var panel = new Panel(red) { Rect = new Rect(400, 400) { At = Spot.BottomLeft } };
        canvas.Children.Add(new ClipArea { Rect = new Rect(100, 100) { At = Spot.BottomLeft }, Children = { panel } });
        Paint(40);
        Assert.Equal(("ff0000", "ffffff"), (At(50, 50), At(150, 50)));
    }

    [Fact]
    public void ARaisedNodeLiesAboveLaterSiblingsAndKeepsItsPlaceAmongThem()
    {
        var first = new Panel(red) { Rect = new Rect(100, 100) { At = Spot.BottomLeft } };
        canvas.Children.Add(first, new Panel(blue) { CatchesPresses = true, Rect = new Rect(100, 100) { At = Spot.BottomLeft } });
        first.CatchesPresses = true;
        Paint(40);
        Assert.Equal("0000ff", At(50, 50));
        var raised = new Raised();
        first.Components.Add(raised);
        Paint();
        Assert.Equal(("ff0000", first.Node, 0), (At(50, 50), Canvases.Find(new Vector2(50)), first.Node.Order));
        raised.Destroy();
        Paint();
        Assert.Equal("0000ff", At(50, 50));
    }

    [Fact]
    public void NothingIsAllocatedWhileNothingChanges()
    {
        var row = new Row { Rect = new Rect(1000, 200) };
        for (var i = 0; i < 10; i++)
            row.Children.Add(new Panel(blue) { Children = { new Label($"{i}", new TextStyle(40, Colour.White) { Outline = 3 }) } });
        canvas.Children.Add(row);
        Paint(60);
        surface.Canvas.Save();
        Assert.Equal(0, Memory.CostOf(() => Canvases.Paint(surface.Canvas)));
    }
}
