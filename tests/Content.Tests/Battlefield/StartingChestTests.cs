namespace Content.Tests;

public class StartingChestTests : FlowTest
{
    private static StartingChest? Chest => Scenes.Find<StartingChest>();

    [Fact]
    public void ItGivesTheSteelForTheFirstTowerOnce()
    {
        var store = new Store();
        StartLevel(store);
        var (chest, lead) = (Chest!, PlayerController.Instance.MainPointToFollow!.Node);
        lead.Position = chest.Node.Position + new Vector3(-1.5f, 0, 0);
        Frames(60); // not long enough
        lead.Position += new Vector3(-5, 0, 0);
        Frames(60);
        Assert.Equal((0f, false), (chest.openProgressImage.Fill, chest.IsOpened));
        lead.Position = chest.Node.Position + new Vector3(-1.5f, 0, 0);
        Until(() => SaveManager.GetCurrency(CurrencyType.Steel) == 120, 8);
        Assert.False(chest.Node.IsOn);
        App.Quit();
        StartLevel(store);
        Frames(1);
        Assert.Null(Chest);
    }
}
