using System.Globalization;

namespace Content;

/// <summary>Opens a package for a field report, a few times in a period. Then it says when there are more.</summary>
public sealed class LimitedAdsBuyPackageButton : PaidButton
{
    private const float Width = 108, IconSide = 74;

    private readonly AdvertisementIcon icon = new(ShopMenuController.BuyPlacement, IconSide);
    private readonly Badge left = new("");
    private readonly Label time = new("", Lettering.Number.At(30)) { Rect = new Rect(Length.Full - 12, 40) { At = Spot.Bottom, Y = 8 } };

    public LimitedAdsBuyPackageButton() : base(PackageKeys.Style(Panels.Purple))
    {
        Rect = new Rect(Width, PackageKeys.Height);
        left.Rect.Y = -22; // clear of what stands above the key
        Children.Add(icon, time, left);
    }

    /// <summary>How often it still can.</summary>
    public int Count
    {
        get;
        set
        {
            field = value;
            SetLocked(value == 0);
            left.Text.Text = value.ToString(CultureInfo.InvariantCulture);
            left.Node.IsOn = value > 0;
            time.Node.IsOn = value == 0;
            icon.Node.LocalScale = new Vector3(value > 0 ? 1 : 0.7f);
            icon.Rect.Y = value > 0 ? 0 : 18;
        }
    }

    public void SetRest(TimeSpan rest) => time.Text = rest.ToTimeFormat(TimeConvert.Hours | TimeConvert.Minutes);
}
