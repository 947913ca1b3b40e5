using System.Globalization;

namespace Content;

public sealed class DamageInfoView : Component
{
    public required Label initialHealthText, currentHealthText, receivedDamageText;

    public void UpdateInfo(DamageInfo info)
    {
        initialHealthText.Text = string.Create(CultureInfo.InvariantCulture, $"InitialHealth: {info.InitialHealth}");
        currentHealthText.Text = string.Create(CultureInfo.InvariantCulture, $"CurrentHealth: {info.CurrentHealth}");
        receivedDamageText.Text = string.Create(CultureInfo.InvariantCulture, $"ReceivedDamage: {info.Damage}");
    }
}
