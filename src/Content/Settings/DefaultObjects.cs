namespace Content;

/// <summary>Managers that the game makes when no scene holds them, and the settings that exist once.</summary>
public static class DefaultObjects
{
    public static readonly SingletonDefaultObjects Shipped = new()
    {
        objects =
        {
            new DefaultObjectInfo { componentTemplate = GameSounds.Manager, isNeedAddOnDontDestroy = true },
            new DefaultObjectInfo { componentTemplate = MapTransitionWindow.Loader, isNeedAddOnDontDestroy = true },
            new DefaultObjectInfo { componentTemplate = ScriptFonts.Manager, isNeedAddOnDontDestroy = true },
            new DefaultObjectInfo { componentTemplate = MarkerArrows.Manager },
            new DefaultObjectInfo { componentTemplate = GroundRays.Manager },
            new DefaultObjectInfo { componentTemplate = GameScene.RushOffer },
        },
        settingsAssets =
        [
            Texts.Table, Balance.Shipped, Kinds.Shipped, QualityLevels.Shipped, Campaign.Infos, LevelSettings.Shared, LevelSettings.Pickups, EnemyRoads.Shipped,
        ],
    };
}
