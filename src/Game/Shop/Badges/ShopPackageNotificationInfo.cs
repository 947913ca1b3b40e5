namespace Game;

/// <summary>Marks some packages of the shop.</summary>
public abstract class ShopPackageNotificationInfo : NotificationInfo
{
    public List<PackageType> packageTypes = [];
}
