namespace Game;

/// <summary>What floats up over the battle: damage, blocked hits, gains.</summary>
public sealed class UiNotifications : Singleton<UiNotifications>
{
    public void ShowDamageNotificationForUnit(BaseUnit damagedUnit, int damage, bool isCritical, Colour? notificationColor) { }

    public void ShowBlockedNotificationForUnit(BaseUnit damagedUnit) { }

    public void ShowCollectResourceNotification(IResourceCollector unit, CurrencyType resourceType, int amount) { }

    public void StopAllNotifications() { }

    public void ContinueAllNotifications() { }
}
