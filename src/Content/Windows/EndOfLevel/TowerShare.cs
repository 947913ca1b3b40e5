namespace Content;

/// <summary>A kind of tower and its share of the damage, which fills up. The best one gets a crown.</summary>
internal sealed class TowerShare : Piece
{
    private const float FillSeconds = 0.6f;

    private readonly Bar bar = new(BarFill.Orange, 0) { Rect = new Rect(Length.Full - 580, 30) { At = Spot.Right, X = -138 } };
    private readonly Label percents = new("0%", Lettering.Number.At(40)) { Rect = new Rect(116, Length.Full) { At = Spot.Right, X = -14 } };
    private readonly BaseAnimation slide = Appearing.Slide(new Vector2(1100, 0)), crowning = Appearing.Grow();
    private readonly float share, delay;
    private readonly bool isBest;

    /// <param name="delay">seconds of game time</param>
    public TowerShare(DefendUnitUiInfo tower, float delay, bool isBest)
    {
        share = Percentage.Of(tower.damageFactor) / 100f;
        this.delay = delay;
        this.isBest = isBest;
        var kind = CommonObjectsData.GetUpgradedUnitData(tower.upgradedUnitType);
        Rect = new Rect(Length.Full, 64);
        Components.Add(new Panel(Panels.Dark with { Radius = 26 }), slide);
        Children.Add(
            new ClipArea(22)
            {
                Rect = new Rect(104, Length.Full - 10) { At = Spot.Left, X = 5 },
                Children = { new Image(Portraits.GunOf(tower.upgradedUnitType)) { Rect = new Rect(108, 108) } },
            },
            new Label(kind.UnitName, Lettering.Number.At(34)) { Align = Spot.Left, Rect = new Rect(300, Length.Full) { At = Spot.Left, X = 116 } },
            bar, percents,
            new Image(Icons.Crown)
            {
                Rect = new Rect(72, 72) { At = Spot.TopLeft, Own = Spot.Centre, X = 18, Y = -4 },
                Components = { crowning, new Heard(crowning) { Coming = PickupSounds.Star } },
            });
    }

    public string Percents => percents.Text;

    public bool IsCrowned => crowning.IsShow;

    protected override void Start() => Tweens.Delay(delay, this, static row => row.Come()).LinkTo(Node);

    private void Come()
    {
        slide.Show();
        if (isBest)
            crowning.Show();
        Tweens.Value(this, 0f, share, FillSeconds, static (row, value) =>
        {
            row.bar.Value = value;
            row.percents.Text = Percentage.Text(value);
        }).LinkTo(Node);
    }
}
