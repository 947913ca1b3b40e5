namespace Game;

/// <summary>The number over a unit that was hit.</summary>
public sealed class DamageInGameNotificationItem : BaseDamageInGameNotificationItem
{
    /// <summary>A battle shows the same numbers again and again.</summary>
    private static readonly string?[] known = new string?[1000];

    private int sum;

    public bool IsCritical { get; set; }

    public void Setup(int damage, Colour? color)
    {
        sum = 0;
        Add(damage);
        if (color is { } own)
            TextColour = own;
    }

    /// <summary>It does not stay longer for it.</summary>
    public void Add(int damage)
    {
        sum += damage;
        text!.Text = sum >= 0 && sum < known.Length ? known[sum] ??= NumberConvertationService.Short(sum) : NumberConvertationService.Short(sum);
    }
}
