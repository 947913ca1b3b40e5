using System.Globalization;

namespace Game;

/// <summary>A small counter that slides in from the edge of the screen when there is something to count.</summary>
public sealed class ValueBar : Component
{
    public required Label coinText;
    public required Node coinTransform;
    public TweenAnimationInfo showAnimationInfo = new() { isNeedIgnoreTimeScale = true };

    /// <summary>How it grows for each coin that lands, and shrinks again.</summary>
    public TweenAnimationInfo bounceAnimationInfo = new() { duration = 0.1f }, bounceHideAnimationInfo = new() { duration = 0.1f };

    /// <summary>How far it slides in, to the left.</summary>
    public float xOffset;

    public float endScale = 1.2f;
    public bool isNeedDisableOnHide = true;

    public Vector2 BeginPosition { get; private set; }
    public bool IsShowed { get; private set; }

    /// <summary>Of its coin, in the world.</summary>
    public Vector3 CoinPosition => coinTransform.Position;

    /// <summary>Of its coin when the bar is shown, as a share of the view.</summary>
    public Vector2 CoinViewPortPosition
    {
        get
        {
            var fromHere = Node.Rect.AnchoredPosition.X - (BeginPosition.X - xOffset);
            return new Vector2(CoinPosition.X - fromHere, CoinPosition.Y) / View.CanvasSize;
        }
    }

    public void Show()
    {
        IsShowed = Node.IsOn = true;
        Slide(BeginPosition.X - xOffset);
    }

    public void Hide(bool isImmediately = false)
    {
        IsShowed = false;
        var slide = Slide(BeginPosition.X).OnDone(this, static bar => bar.Node.IsOn = !bar.isNeedDisableOnHide);
        if (isImmediately)
            slide.Complete();
    }

    public void ChangeCount(int count) => coinText.Text = count.ToString(CultureInfo.InvariantCulture);

    /// <summary>A coin has landed.</summary>
    public void ValueCollected()
    {
        Tweens.Kill(coinTransform);
        bounceAnimationInfo.Setup(Node.ScaleTo(endScale, bounceAnimationInfo.Duration), (object)coinTransform).OnDone(this, static bar =>
            bar.bounceHideAnimationInfo.Setup(bar.Node.ScaleTo(1, bar.bounceHideAnimationInfo.Duration), (object)bar.coinTransform));
    }

    protected override void Wake()
    {
        BeginPosition = Node.Rect.AnchoredPosition;
        Node.IsOn = !isNeedDisableOnHide;
    }

    private Tween Slide(float x)
    {
        Tweens.Kill(this);
        return showAnimationInfo.Setup(Node.Rect.MoveXTo(x, showAnimationInfo.Duration), (object)this);
    }
}
