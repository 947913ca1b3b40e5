using SkiaSharp;

namespace Engine.Tests;

public class AtlasTests : EngineTest
{
    [Fact]
    public void CellsNeverOverlapAndAFullAtlasStartsAnew()
    {
        var generation = Atlas.Generation;
        var rooms = new List<SKRectI>();
        while (true)
        {
            var cell = Atlas.Take(Dice.Looks.Between(40, 400), Dice.Looks.Between(40, 300));
            if (Atlas.Generation != generation)
                break;
            Assert.DoesNotContain(rooms, room => room.IntersectsWith(Atlas.Cells[cell]));
            Assert.True(SKRectI.Create(Atlas.Size, Atlas.Size).Contains(Atlas.Cells[cell]));
            rooms.Add(Atlas.Cells[cell]);
        }
        Assert.InRange(rooms.Count, 40, 2000);
        Assert.Single(Atlas.Cells);
    }

    [Fact]
    public void NothingOfAnEarlierGenerationShinesThroughACellsEdges()
    {
        var canvas = Atlas.Paint(Atlas.Take(300, 300));
        canvas.Clear(SKColors.Red);
        canvas.Restore();
        App.Reset(new AppOptions());
        Atlas.Take(20, 20);
        var cell = Atlas.Take(20, 20);
        Atlas.Paint(cell).Restore();
        var room = Atlas.Cells[cell];
        using var pixels = Atlas.Pixels;
        foreach (var (x, y) in ((int, int)[])[(room.Left - 1, room.MidY), (room.Right, room.MidY), (room.MidX, room.Bottom)])
            Assert.Equal(0, pixels.GetPixelColor(x, y).Alpha);
    }
}
