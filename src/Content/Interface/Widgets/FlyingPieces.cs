namespace Content;

/// <summary>What flies from a prize into its balance.</summary>
public static class FlyingPieces
{
    public static readonly Template<BaseAnimation>
        Money = Of(Icons.Money), Steel = Of(Icons.Steel), Gold = Of(Icons.Gold), RankPoint = Of(Icons.RankPoint), Ticket = Of(Icons.Ticket),
        Star = Of(Icons.Star), Card = Of(Icons.Cards);

    private static Template<BaseAnimation> Of(Icon icon) => new(icon.Name.Replace("Icons", "Flying"), () => new Image(icon)
    {
        Rect = new Rect(84, 84),
        Components =
        {
            new ScaleAnimation
            {
                setInBegin = true,
                showUiAnimationInfo = new(0.12f, 0) { ease = Ease.OutBack, isNeedIgnoreTimeScale = true },
                hideUiAnimationInfo = new(0.1f, 0) { isNeedIgnoreTimeScale = true },
            },
        },
    });
}
