namespace Content.Tests;

public class EndlessTests : InterfaceTest
{
    /// <summary>Also when a scene that begins ends all tweens.</summary>
    [Fact]
    public void WhoBeganLaterKeepsStep()
    {
        var (first, second) = (Bobbing(), Bobbing());
        Root.Children.Add(first);
        Pass(0.5f);
        Root.Children.Add(second);
        Tweens.KillAll();
        Pass(0.4f);
        Assert.NotEqual(0, first.LocalPosition.Y);
        Assert.Equal(first.LocalPosition.Y, second.LocalPosition.Y, 0.001f);
    }

    /// <summary>What is hidden rests, as with all loops.</summary>
    [Fact]
    public void ItRestsWhileItsNodeIsHidden()
    {
        var (bobbing, pop) = (Bobbing(), Appearing.Grow());
        bobbing.Components.Add(pop);
        Root.Children.Add(bobbing);
        pop.Show();
        Pass(0.5f);
        pop.Hide();
        Pass(0.3f);
        var rest = bobbing.LocalPosition;
        Pass(0.2f);
        Assert.Equal(rest, bobbing.LocalPosition);
        pop.Show();
        Pass(0.5f);
        Assert.NotEqual(rest, bobbing.LocalPosition);
    }

    private static Node Bobbing() => new() { Rect = new Rect(100, 100), Components = { Endless.Bob() } };
}
