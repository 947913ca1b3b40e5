namespace Content;

/// <summary>Where the chosen tower stands in the towers part: on a piece of the land on which it fights next.</summary>
internal sealed class TowerStage(Node stand) : Component
{
    /// <summary>The sky's beams meet behind the tower.</summary>
    private const float Lens = 27, Pitch = 16, Metres = 29, Raised = -2, SkyAway = 8, SkyScale = 1.5f, SkyRaised = 5.5f, IslandsRaised = -2.5f;

    /// <summary>Beside the row of levels.</summary>
    private static readonly Vector3 place = new(300, 0, 0);

    private static readonly Quaternion view = Turning.FromAngles(new Vector3(Pitch, 0, 0));

    public static (Node, TowersMenuController) Build()
    {
        var camera = new VirtualCamera { Lens = Lens };
        var stone = new Node("Stone");
        var tower = new Node("Tower");
        var preview = new TowerVisualPreviewController
        {
            visualParent = tower, upgradeEffectGenerateInfo = TowerEffects.NewLevel.Once(tower),
            showVisualAnimationInfo = new(0.4f, 0.08f) { curve = Springs.Overshoot, isNeedIgnoreTimeScale = true },
            hideVisualAnimationInfo = new(0.18f, 0) { ease = Ease.InCubic, isNeedIgnoreTimeScale = true },
        };
        var part = new TowersMenuController
        {
            menuPartType = MenuPartType.Towers, mainVirtualCamera = camera, stoneVisual = stone, towerVisualPreviewController = preview,
        };
        preview.OnUpgradeShown += shown =>
        {
            var level = TowerCardsStorage.GetTowerCardInfo(part.CurrentSelectedUnitType, false).levelNumber;
            BuildingSounds.TowerUpgraded.Play(1, 0.9f + 0.05f * level);
            Celebrate(shown);
        };
        return (new Node("Tower stage")
        {
            LocalPosition = place, Components = { preview, part, new TowerStage(stone), new VirtualCameraScale() },
            Children = { stone, tower, new Node("View") { LocalPosition = Along(-Metres), LocalRotation = view, Components = { camera } } },
        }, part);
    }

    protected override void Start()
    {
        if (!App.IsDrawn)
            return;
        var biome = Campaign.Find(LevelsSequence.GetCurrentLevelPath())?.Land.Biome ?? Biomes.Summer;
        var sky = Sunbeams.Over(biome).Build();
        sky.LocalPosition = Along(SkyAway) + new Vector3(0, SkyRaised, 0);
        sky.LocalScale = new Vector3(SkyScale);
        var islands = FarIslands.Of(biome);
        islands.LocalPosition = new Vector3(0, IslandsRaised, 0);
        sky.Children.Add(islands);
        Node.Children.Add(sky);
        stand.Children.Add(new Node("Island") { Components = { new ModelView { Model = Island.Of(biome) } } });
    }

    private static Vector3 Along(float metres) => new Vector3(0, Raised, 0) + Vector3.Transform(Vector3.UnitZ * metres, view);

    /// <summary>It comes out of the heat and jumps.</summary>
    private static void Celebrate(VisualObject tower)
    {
        Tweens.Value(tower, 0f, 1f, 0.6f, static (tower, time) =>
        {
            foreach (var view in tower.renderers)
                view.Look.Flash = 0.8f * (1 - time) * (1 - time);
            tower.Node.LocalPosition = new Vector3(0, 0.5f * MathF.Sin(MathF.Min(1, time * 1.6f) * MathF.PI), 0);
        }).SetClock(TweenClock.Real).LinkTo(tower.Node);
    }
}
