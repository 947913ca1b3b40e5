namespace Content.Tests;

public class DesertionTests : FlowTest
{
    [Fact]
    public void ALevelGivesTheSameHoweverOftenItIsLeft()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        App.Reset(new AppOptions { Store = new Store(folder) });
        var deserter = new Deserter(12, folder);
        Assert.Null(deserter.Fight());
        Assert.InRange(deserter.Desertions, 5, 100);
        App.Reset(new AppOptions());
        Directory.Delete(folder, recursive: true);
    }
}
