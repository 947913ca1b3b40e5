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
}
