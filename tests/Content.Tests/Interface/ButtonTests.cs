namespace Content.Tests;

public class ButtonTests : InterfaceTest
{
    private static readonly Vector2 middle = View.CanvasSize / 2;

    private readonly CustomButton button = new();
    private readonly Node node;
    private int clicks;

    public ButtonTests()
    {
        var move = new ScaleAnimation { setInBegin = true, showUiAnimationInfo = new(0.1f, 0), hideUiAnimationInfo = new(0.1f, 0) };
        node = new Node("Button") { Rect = new Rect(200, 100), Components = { new Button(), move, new PressedButtonAnimation(), button } };
        Root.Children.Add(node);
        button.OnClick += _ => clicks++;
        button.Show();
        Pass(0.14f);
    }

    [Fact]
    public void ItIsSqueezedUnderTheFingerAndComesBack()
    {
        Touches.Press(1, middle);
        Pass(0.1f);
        Assert.Equal(0.92f, node.LocalScale.X, 3);
        Touches.Release(1, middle);
        Pass(0.16f);
        Assert.Equal(1, node.LocalScale.X, 3);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void OneThatLocksItselfInItsClickIsNotLeftSqueezed()
    {
        button.OnClick += pressed => pressed.Lock();
        Tap(middle);
        Pass(0.2f);
        Tap(middle);
        Assert.Equal((1, 1f, true), (clicks, node.LocalScale.X, button.IsLocked));
        button.Unlock();
        Tap(middle);
        Assert.Equal(2, clicks);
    }

    [Fact]
    public void HiddenItTakesNoClicksAndShownItTakesThemUnlessToldOtherwise()
    {
        button.Hide();
        Tap(middle);
        Pass(0.14f);
        Assert.Equal((0, 0f, false), (clicks, node.LocalScale.X, button.IsShow));
        button.Show(isNeedUnlock: false);
        Pass(0.14f);
        Tap(middle);
        Assert.Equal(0, clicks);
        button.Lock();
        button.Show(); // shown already: it can be pressed at once, though it looks locked
        Tap(middle);
        Assert.Equal((1, true), (clicks, button.IsLocked));
    }

    [Fact]
    public void NobodyPaysTwiceWithADoubleClick()
    {
        var paid = 0;
        var offer = new OfferButton(PlexaApp.RewardedRevive, Icons.Heart);
        offer.OnClick += _ => paid++;
        Root.Children.Add(offer);
        Pass(0.1f);
        Tap(middle);
        Pass(0.2f);
        Tap(middle);
        Assert.Equal(1, paid);
        Pass(0.5f);
        Tap(middle);
        Assert.Equal(2, paid);
    }
}
