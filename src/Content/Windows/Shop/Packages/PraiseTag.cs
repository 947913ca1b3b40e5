namespace Content;

/// <summary>A slanted tag on the upper left corner of a card: "×3 Value".</summary>
internal sealed class PraiseTag : Piece, ITranslated
{
    private readonly Label words = new("", Lettering.Tag.At(28)) { Rect = new Rect(Length.Fit, Length.Full) };
    private readonly CommonShopPackageData look;

    public PraiseTag(string times, CommonShopPackageData look)
    {
        this.look = look;
        Rect = new Rect(190, 64) { At = Spot.TopLeft, X = -14, Y = 50 };
        Node.LocalAngles = new Vector3(0, 0, 4);
        Components.Add(new Panel(Panels.Red with { Radius = 20, Depth = 7, Shadow = 0.25f }));
        Children.Add(new Row
        {
            Gap = 8, Rect = new Rect(Length.Full - 20, Length.Full) { Y = 4 },
            Children = { new Label(times, Lettering.Number.At(36)) { Rect = new Rect(Length.Fit, Length.Full) }, words },
        });
    }

    protected override void Wake() => Translate();

    public void Translate() => words.Text = PlexaController.GetLocalizedString(look.LabelTextKey);
}
