using System.Globalization;

namespace Game;

/// <summary>A small counter that slides in from the edge of the screen when there is something to count.</summary>
public sealed class ValueBar : Component
{
    public required Label countText;
    public required Node coin;
    public TweenAnimationInfo showAnimationInfo = new() { isNeedIgnoreTimeScale = true }, collectAnimationInfo = new() { duration = 0.1f };

    /// <summary>How far it slides in, to the left.</summary>
    public float xOffset;

    public float endScale = 1.2f;
    public bool isNeedDisableOnHide = true;

    public Vector2 BeginPosition { get; private set; }
    public bool IsShowed { get; private set; }

    /// <summary>Of its coin, in the world.</summary>
    public Vector3 CoinPosition => coin.Position;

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

    public void ChangeCount(int count) => countText.Text = count.ToString(CultureInfo.InvariantCulture);

    /// <summary>A coin has landed.</summary>
    public void ValueCollected()
    {
        Tweens.Kill(coin);
        collectAnimationInfo.Setup(Node.ScaleTo(endScale, collectAnimationInfo.Duration), (object)coin).OnDone(this, static bar =>
            bar.collectAnimationInfo.Setup(bar.Node.ScaleTo(1, bar.collectAnimationInfo.Duration), (object)bar.coin));
    }

    protected override void Wake() => BeginPosition = Node.Rect.AnchoredPosition;

    private Tween Slide(float x)
    {
        Tweens.Kill(this);
        return showAnimationInfo.Setup(Node.Rect.MoveXTo(x, showAnimationInfo.Duration), (object)this);
    }
}
