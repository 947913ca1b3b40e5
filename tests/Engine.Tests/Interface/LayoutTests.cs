namespace Engine.Tests;

/// <summary>Places are read in the very call that changed them.</summary>
public class LayoutTests : EngineTest
{
    private static readonly PanelStyle plain = new(Colour.White, Colour.White, Colour.White);

    private readonly Node canvas = new Canvas();

    public LayoutTests() => Scenes.Active.Add(canvas);

    private static void Lies(Node node, float x, float y, float width, float height)
    {
        var corner = node.Rect.PointAt(Spot.BottomLeft);
        var size = node.Rect.Size;
        Assert.True(Vector4.Distance(new(x, y, width, height), new(corner.X, corner.Y, size.X, size.Y)) < 0.01f,
            $"{node} lies at {corner} with {size}, not at {x}, {y} with {width} x {height}.");
    }

    private Node Put(Rect rect, Node? below = null)
    {
        var node = new Node { Rect = rect };
        (below ?? canvas).Children.Add(node);
        return node;
    }

    [Fact]
    public void ARectangleLiesAtItsSpotAndFollowsItsParent()
    {
        var window = Put(new Rect(800, 1000));
        Lies(window, 140, 460, 800, 1000);
        var title = Put(new Rect(Length.Full - 100, 90) { At = Spot.Top, Y = -20 }, window);
        Lies(title, 190, 1350, 700, 90);
        var close = Put(new Rect(100, 100) { At = Spot.TopRight, Own = Spot.Centre }, window);
        Lies(close, 890, 1410, 100, 100);
        window.Rect.Size = new Vector2(600, 500);
        Lies(title, 290, 1100, 500, 90);
        window.Rect.At = Spot.BottomLeft;
        Lies(title, 50, 390, 500, 90);
        Assert.Equal(new Vector3(600, 500, 0), close.Position);
    }

    [Fact]
    public void NodesAndRectanglesMoveEachOther()
    {
        var node = Put(new Rect(100, 50) { At = Spot.BottomLeft, X = 10 });
        Assert.Equal(new Vector3(60, 25, 0), node.LocalPosition);
        node.Position += new Vector3(5, 7, 0);
        Assert.Equal(new Vector2(15, 7), node.Rect.AnchoredPosition);
        node.Rect.Y = 100;
        Assert.Equal(125, node.Position.Y);
        var other = Put(new Rect(400, 400));
        node.SetParent(other);
        Lies(node, 15, 100, 100, 50);
    }

    [Fact]
    public void ARowSharesWhatIsLeftAndForgetsWhoIsOffOrGone()
    {
        var row = new Row { Rect = new Rect(500, 100) { At = Spot.BottomLeft }, Gap = 10, Margins = 20 };
        canvas.Children.Add(row);
        var icon = Put(new Rect(60, 60), row);
        var text = Put(new Rect(), row);
        var price = Put(new Rect(100, 40) { At = Spot.Top }, row);
        Lies(icon, 20, 20, 60, 60);
        Lies(text, 90, 20, 280, 60);
        Lies(price, 380, 40, 100, 40);
        icon.IsOn = false;
        Lies(text, 20, 20, 350, 60);
        price.Destroy();
        Lies(text, 20, 20, 460, 60);
    }

    [Fact]
    public void WhatFollowsTheTextTurnsWithItsReader()
    {
        var window = new Row
        {
            Rect = new Rect(500, 100) { At = Spot.BottomLeft }, Gap = 10, Margins = new Margins(20, 0, 0, 0), Components = { new FollowsText() },
        };
        canvas.Children.Add(window);
        var icon = Put(new Rect(60, 60), window);
        var text = Put(new Rect(), window);
        var mark = Put(new Rect(20, 20) { At = Spot.BottomLeft, X = 5 }, text);
        Lies(mark, 95, 0, 20, 20);
        View.ReadsFromRight = true;
        Lies(window, 0, 0, 500, 100);
        Lies(icon, 420, 20, 60, 60);
        Lies(mark, 385, 0, 20, 20);
        mark.Rect.X = 15;
        Lies(mark, 375, 0, 20, 20);
        mark.Position += new Vector3(10, 0, 0);
        Assert.Equal(5, mark.Rect.X);
        View.ReadsFromRight = false;
        Lies(mark, 95, 0, 20, 20);
    }

    [Fact]
    public void AListFitsItsRowsHoweverDeepTheyChange()
    {
        var list = new Column { Rect = new Rect(300, Length.Fit) { At = Spot.Top }, Gap = 5 };
        canvas.Children.Add(list);
        var inner = new Column { Rect = new Rect(Length.Full, Length.Fit) };
        Node first = Put(new Rect(Length.Full, 40), list);
        list.Children.Add(inner);
        var deep = Put(new Rect(Length.Full, 100), inner);
        Lies(list, 390, 1775, 300, 145);
        Lies(deep, 390, 1775, 300, 100);
        deep.Rect.Height = 200;
        Lies(list, 390, 1675, 300, 245);
        first.Order = 1;
        Lies(deep, 390, 1720, 300, 200);
        Lies(first, 390, 1675, 300, 40);
    }

    [Fact]
    public void AGridFillsRowsFromTheTopLeft()
    {
        var grid = new Grid(3) { Rect = new Rect(320, Length.Fit) { At = Spot.BottomLeft }, Gap = 10, CellHeight = 50 };
        canvas.Children.Add(grid);
        var cells = Enumerable.Range(0, 5).Select(_ => Put(new Rect(), grid)).ToList();
        Lies(cells[0], 0, 60, 100, 50);
        Lies(cells[4], 110, 0, 100, 50);
        grid.Components.OfType<Grid>().Single().Columns = 5;
        Lies(cells[4], 264, 0, 56, 50);
    }

    [Fact]
    public void APooledWindowComesBackToItsPlace()
    {
        var template = new Template<Node>("Test/Window", () => new Panel(plain) { Rect = new Rect(200, 100) { At = Spot.TopLeft, X = 30, Y = -40 } });
        var window = Pool.Take(template, canvas);
        Lies(window, 30, 1780, 200, 100);
        window.Position = Vector3.Zero;
        Pool.Return(window);
        Lies(Pool.Take(template, canvas), 30, 1780, 200, 100);
    }
}
