using static System.IO.Path;

namespace Game.Tests;

public class NothingIsLostTests : DataTest, IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory().FullName;

    private string Played => Combine(folder, "game");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>A copy of the folder, taken at any time, is what a killed game leaves behind.</summary>
    [Fact]
    public void MoneyAndGoodsAgreeWheneverTheGameIsKilled()
    {
        var dice = new Random(1);
        NewGame(new Store(Directory.CreateDirectory(Played).FullName));
        var left = Enumerable.Range(0, 12).Select(kill =>
        {
            for (var frame = dice.Next(60, 200); frame > 0; frame--)
            {
                Spree.Play(dice);
                Frame();
            }
            return Copy(kill);
        }).ToArray();
        App.Quit();
        Assert.All(left.Append(Played), game => Assert.Null(Spree.Check(new Store(game))));
        Assert.True(ProgressManager.LastCompletedLevel > 100);
    }

    private string Copy(int kill)
    {
        var copy = Directory.CreateDirectory(Combine(folder, $"killed {kill}")).FullName;
        foreach (var file in Directory.GetFiles(Played))
        {
            try
            {
                File.Copy(file, Combine(copy, GetFileName(file)));
            }
            catch (IOException)
            {
                // The game is just writing or renaming this one, and so it has another.
            }
        }
        return copy;
    }
}
