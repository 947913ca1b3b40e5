namespace Game;

/// <summary>The number over a unit that was hit.</summary>
public sealed class DamageInGameNotificationItem : BaseDamageInGameNotificationItem
{
    /// <summary>A battle shows the same numbers again and again.</summary>
    private static readonly string?[] known = new string?[1000];

    public void Setup(int damage, Colour? color)
    {
        text!.Text = damage >= 0 && damage < known.Length ? known[damage] ??= NumberConvertationService.Short(damage) : NumberConvertationService.Short(damage);
        if (color is { } own)
            TextColour = own;
    }
}
