namespace Content;

/// <summary>A prize of which there are so many. It may become more in the end.</summary>
public abstract class CountedRewardUiItem : PackageRewardUiItem
{
    private const float CountSeconds = 0.6f, RiseSeconds = 1.2f, FadeSeconds = 0.4f;

    /// <summary>Stays a little larger than it was.</summary>
    private static readonly Curve swelling = Curve.Through((0, 0), (0.25f, 1), (0.5f, 0.7f), (1, 0.35f));

    private readonly Label count = new("", Lettering.Number.At(46)) { Rect = new Rect(130, 58) { At = Spot.Top, X = 28, Y = -244 } };

    private protected CountedRewardUiItem(CardFrame frame, IPicture? picture, IPicture? sign, string title, int amount) : base(frame, picture, title, amount)
    {
        Children.Add(new Image(sign) { Rect = new Rect(58, 58) { At = Spot.TopLeft, X = 22, Y = -242 } }, count);
        ShowAmount(amount);
    }

    /// <summary>What there is more of: "MONEY", "CARDS".</summary>
    private protected virtual string Unit => PlexaController.GetLocalizedString(LocalizedTexts.CARDS_TEXT_KEY).Trim().ToUpperInvariant();

    /// <summary>What a multiplied reward gains.</summary>
    public int GetExtraAmount(int multiplayer) => StartRewardAmount * (multiplayer - 1);

    /// <summary>Counts up to so many times the amount, and says how much has come.</summary>
    public void Multiply(int multiplayer)
    {
        var extra = GetExtraAmount(multiplayer);
        Node.Order = int.MaxValue; // it swells over its neighbours
        Tweens.Value(0f, 1f, CountSeconds, share => ShowAmount(StartRewardAmount + (int)MathF.Ceiling(extra * share)))
            .SetEase(Ease.OutCubic).SetClock(TweenClock.Real).LinkTo(Node);
        Node.ScaleTo(Node.LocalScale * 1.35f, CountSeconds).SetEase(swelling).SetClock(TweenClock.Real).LinkTo(Node);
        var group = new Group();
        var gain = new Label($"+{Amount.Text(extra)} {Unit}", Lettering.Title.At(40))
        {
            Wraps = true, Rect = new Rect(DesignSize.X - 8, 76), Components = { group },
        };
        Children.Add(gain);
        gain.Rect.MoveYTo(90, RiseSeconds).SetEase(Ease.OutCubic).SetClock(TweenClock.Real).LinkTo(gain.Node).OnDone(gain.Node.Destroy);
        group.FadeTo(0, FadeSeconds).SetDelay(RiseSeconds - FadeSeconds).SetClock(TweenClock.Real).LinkTo(gain.Node);
    }

    private void ShowAmount(int amount) => count.Text = $"+{Amount.Text(amount)}";
}
