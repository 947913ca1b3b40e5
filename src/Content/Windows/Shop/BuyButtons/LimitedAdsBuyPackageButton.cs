using System.Globalization;

namespace Content;

/// <summary>Opens a package for an advertisement, a few times in a period.</summary>
public sealed class LimitedAdsBuyPackageButton : CustomButton
{
    /// <summary>How often it still can.</summary>
    public required Label notificationText;

    public void SetCount(int count) => notificationText.Text = count.ToString(CultureInfo.InvariantCulture);
}
