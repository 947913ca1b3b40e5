namespace Game;

public sealed class GrenadeLauncherRemoteUpgradeInfo : RemoteUpgradeInfo
{
    /// <summary>One for each grenade of a volley.</summary>
    public List<Vector3> landGrenadeOffsets = [];
}
