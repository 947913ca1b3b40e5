namespace Game;

/// <summary>Where on the road enemies walk, by how fast they are: so they come as a crowd, and the fast can pass.</summary>
public sealed class EnemyGeneralSettings : SettingsAssetSingleton<EnemyGeneralSettings>
{
    public List<MovementOffsetInfo> movementOffsetInfos = [];

    /// <summary>Of the first entry that fits; else the middle of the road.</summary>
    public float GetXOffsetBySpeedCoefficient(float speedCoefficient)
    {
        foreach (var info in movementOffsetInfos)
        {
            if (info.startSpeedCoefficient <= speedCoefficient && speedCoefficient < info.endSpeedCoefficient)
                return info.xOffset;
        }
        return 0;
    }
}
