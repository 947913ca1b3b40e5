using static System.IO.Path;

namespace Engine.Tests;

public class StoreTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory().FullName;

    private string Current => Combine(folder, "game.txt");

    [Fact]
    public void EveryKindComesBackFromTheDisk()
    {
        var store = new Store(folder);
        store.Set("level", int.MinValue);
        store.Set("share", 0.1f);
        store.Set("a\tkey", "{\n\t\"name\": \"C:\\new\"\r\n}");
        store.Set("empty", "");
        store.Save();
        var read = new Store(folder);
        Assert.Equal(int.MinValue, read.GetInt("level"));
        Assert.Equal(0.1f, read.GetFloat("share"));
        Assert.Equal("{\n\t\"name\": \"C:\\new\"\r\n}", read.GetText("a\tkey"));
        Assert.True(read.Has("empty"));
        Assert.Equal(7, read.GetInt("share", 7)); // another kind than the stored one
    }

    [Fact]
    public void AChangeReachesTheDiskWithinTwoSecondsAndAFlushWithItsFrame()
    {
        var store = new Store(folder);
        App.Reset(new AppOptions { Seed = 1, Store = store });
        store.Set("money", 1);
        App.Frame(0.5f);
        Assert.False(File.Exists(Current));
        for (var i = 0; i < 3; i++)
            App.Frame(0.5f);
        Assert.True(SpinWait.SpinUntil(() => File.Exists(Current), 5000));
        store.Set("money", 2);
        store.Flush();
        App.Frame(0.02f);
        Assert.True(SpinWait.SpinUntil(() => new Store(folder).GetInt("money") == 2, 5000));
    }

    [Theory]
    [InlineData(0.5)]
    [InlineData(0.95)]
    [InlineData(0)]
    public void ADamagedFileIsPutAsideForTheOneBefore(double share)
    {
        var store = new Store(folder);
        for (var money = 1; money <= 2; money++)
        {
            store.Set("money", money);
            store.Set("name", "Tin");
            store.Save();
        }
        var text = File.ReadAllText(Current);
        File.WriteAllText(Current, text[..(int)(text.Length * share)]);
        var read = new Store(folder);
        Assert.Equal(1, read.GetInt("money"));
        Assert.True(File.Exists(Combine(folder, "game-damaged.txt")));
        read.Set("money", 3);
        read.Save();
        Assert.Equal(3, new Store(folder).GetInt("money"));
    }

    public void Dispose()
    {
        App.Reset(new AppOptions());
        Directory.Delete(folder, recursive: true);
    }
}
