using System.Globalization;

namespace Content;

/// <summary>One line of figures: of the targets now, or when a round was over.</summary>
public sealed class DamageInfoView : Piece
{
    private readonly Label had = Figure(), has = Figure(), lost = Figure();

    public DamageInfoView()
    {
        Rect = new Rect(Length.Full, 50);
        Components.Add(new Row { Gap = 12 });
        Children.Add(had, has, lost);
    }

    public void UpdateInfo(DamageInfo info)
    {
        had.Text = string.Create(CultureInfo.InvariantCulture, $"InitialHealth: {info.InitialHealth}");
        has.Text = string.Create(CultureInfo.InvariantCulture, $"CurrentHealth: {info.CurrentHealth}");
        lost.Text = string.Create(CultureInfo.InvariantCulture, $"ReceivedDamage: {info.Damage}");
    }

    internal static Label Figure() => new("", Plain.Text.At(24)) { Align = Spot.Left, Rect = new Rect(Length.Full, 50) };
}
