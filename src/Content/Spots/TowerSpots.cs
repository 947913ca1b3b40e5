namespace Content;

/// <summary>One build spot for each kind of tower.</summary>
public static class TowerSpots
{
    /// <summary>Metres from its middle: where one pays, and from where on one sees the price.</summary>
    private const float PayRadius = 1.8f, ShowRadius = 5;

    public static readonly Template<UpgradedTowerController>[] All =
    [
        .. from tower in Enum.GetValues<TowerUnitType>()
           where tower != TowerUnitType.None
           select new Template<UpgradedTowerController>($"Spots/{tower}", () => Build(tower)),
    ];

    /// <summary>A bar of steel on its way from a soldier. It starts from his hands and not from his feet.</summary>
    private static readonly Template<FlyingPiece> steel = new("Spots/Steel", static () => new Node
    {
        Components = { new FlyingPiece() },
        Children = { new Node("Bar") { LocalPosition = new Vector3(0, 0.9f, 0), Components = { new ModelView { Model = PickupModels.SteelBars } } } },
    });

    public static Template<UpgradedTowerController> Of(TowerUnitType tower) => All[(int)tower - 1];

    private static Node Build(TowerUnitType tower)
    {
        var height = TowerFigures.Of(tower).Model.Bounds.High.Y;
        var (payZone, showZone) = (new TriggerCollisionChecker(), new TriggerCollisionChecker());
        var circle = new Node("Circle") { Components = { new GroundSector { Radius = PayRadius, LeastRadius = PayRadius - 0.16f, Blur = 0.04f, Colour = Colours.Gold } } };
        var price = SpotSigns.Price(circle);
        var priceSign = SpotSigns.Hang("Price", new Vector3(0, 0.5f, -1.9f), new Vector2(240, 220), price.textParent!, price.rewardInfo.rewardView!);
        var grow = new ScaleAnimation { setInBegin = true, showUiAnimationInfo = new(0.3f, 0) { curve = Springs.Overshoot }, hideUiAnimationInfo = new(0.15f, 0) { ease = Ease.InCubic } };
        priceSign.Components.Add(grow);
        priceSign.Components.Add(price);
        price.showAnimation.Add(grow);
        var lines = new Column { Gap = 4, Align = Spot.Bottom, Rect = new Rect(Length.Full, Length.Full) };
        var gains = SpotSigns.Hang("Gains", new Vector3(0, height + 1.2f, 0), new Vector2(420, 300), lines);
        var popup = SpotSigns.Gains(lines);
        gains.Components.Add(popup);
        var stars = SpotSigns.Stars(height + 0.9f);
        var hologram = new HologramController { visualObjectPrefab = TowerGhosts.Of(tower), endYPoint = height };
        var upgrades = UpgradesOf(tower, popup);
        return new Node
        {
            Components =
            {
                new ModelView { Model = FieldModels.BuildSpot }, upgrades,
                new UpgradedTowerController
                {
                    upgradedUnitType = tower, defenceUnitUpgrades = upgrades, unitPrefab = Assets.Get<ITemplate<BaseUnit>>($"Towers/{tower}"),
                    transferResourcesZone = payZone, showResourcesZone = showZone, gateCurrencyPopup = price, zoneCircle = circle,
                    hologramController = hologram, showUnitAnimationInfo = new(0.25f, 0) { curve = Springs.Overshoot },
                    upgradedUnitStarsComponent = stars, isCanBeRevivedAfterKill = true,
                    spawnEffectGenerateInfo = new() { effect = DustEffects.Built, isStoreInPool = true, isFromPool = true, parent = circle },
                    resourcesToTransfer = { new ResourceToTransfer { resourcePrefab = steel, resourceType = CurrencyType.Steel } },
                    spawnDelay = 0.09f, resourceFlyDuration = 0.4f, resourceFlyHeight = 1.6f, resourceFlyAngle = 25,
                },
            },
            Children =
            {
                Zone("PayZone", PayRadius, payZone), Zone("ShowZone", ShowRadius, showZone), circle, priceSign, gains, stars.Node,
                new Node("Hologram") { Components = { hologram } },
            },
        };
    }

    private static Node Zone(string name, float radius, TriggerCollisionChecker checker) =>
        new(name) { Layer = Layer.LeadZone, Components = { new SphereCollider(radius) { IsTrigger = true }, checker } };

    private static DefenceUnitUpgrades UpgradesOf(TowerUnitType tower, UpgradeUnitPopup popup)
    {
        return tower switch
        {
            TowerUnitType.TeslaGun => Fill(new TeslaGunUpgrades()),
            TowerUnitType.SoldierBarrack => Fill(new SoldierBarrackUpgrades()),
            TowerUnitType.GrenadeLauncher => Fill(new GrenadeLauncherUpgrades()),
            _ => Fill(new DefenceUnitDefaultUpgrades()),
        };

        DefenceUnitUpgradesWithInfo<T> Fill<T>(DefenceUnitUpgradesWithInfo<T> upgrades) where T : RemoteUpgradeInfo
        {
            upgrades.upgradeInfos = [.. NewTower.All[tower].Prices.Select(static price => new UpgradeInfo { price = price, stackAmount = price / 10 })];
            upgrades.upgradeUnitPopup = popup;
            upgrades.isExclusiveFinishUpgrade = true;
            upgrades.finishUpgradeInfo = new() { fireRateMultiplayer = 1.25f, unitEffectGenerateInfo = new() { effect = RewardEffects.CrownGlow, parent = popup.Node } };
            return upgrades;
        }
    }
}
