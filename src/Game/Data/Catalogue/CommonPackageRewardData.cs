namespace Game;

public sealed class CommonPackageRewardData
{
    public IPicture? icon;
}
