namespace Content.Tests;

public class TransitionTests : InterfaceTest
{
    private readonly MapTransitionWindow window = new();
    private readonly List<string> heard = [];

    public TransitionTests() => Root.Children.Add(window);

    [Fact]
    public void ItStaysClosedUntilTheNewSceneStandsAndServesAgain()
    {
        for (var i = 0; i < 2; i++)
        {
            Tweens.KillAll(); // as a new scene does
            window.Show(new MapTransitionInfo { onShowed = () => heard.Add($"covered {window.Cover}") });
            Pass(3);
            Assert.Equal((1, i + 1), (window.Cover, heard.Count));
            window.Uncover();
            Pass(0.5f);
            Assert.Equal((0, false), (window.Cover, window.Node.IsOn));
        }
        Assert.Equal(["covered 1", "covered 1"], heard);
    }

    [Fact]
    public void AFakeOneTellsNobodyElseAndOpensByItself()
    {
        BaseWindow.OnShow += _ => heard.Add("window");
        window.Show(new MapTransitionInfo { isFake = true, onShowed = () => heard.Add("covered") });
        Pass(1);
        Assert.Equal(0, window.Cover);
        Assert.Equal(["covered"], heard);
    }
}
