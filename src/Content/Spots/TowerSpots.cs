namespace Content;

/// <summary>One build spot for each kind of tower.</summary>
public static class TowerSpots
{
    /// <summary>The last star also makes a tower faster.</summary>
    private const float FireRateOfLastStar = 1.25f;

    public static readonly Template<UpgradedTowerController>[] All =
    [
        .. from tower in Enum.GetValues<TowerUnitType>()
           where tower != TowerUnitType.None
           select new Template<UpgradedTowerController>($"Spots/{tower}", () => Build(tower)),
    ];

    public static Template<UpgradedTowerController> Of(TowerUnitType tower) => All[(int)tower - 1];

    private static Node Build(TowerUnitType tower)
    {
        var (height, clear) = (TowerFigures.Of(tower).Model.Bounds.High.Y, TowerFigures.ClearAbove(tower));
        var circle = new Node("Circle") { Components = { new ModelView { Model = FieldModels.PayRing } } };
        var (stars, gains) = (StarRow.At(clear + 0.9f), GainList.At(clear + 3.6f));
        var hologram = new HologramController { visualObjectPrefab = TowerGhosts.Of(tower), hologramMaterial = TowerGhosts.Light, endYPoint = height };
        var crown = new Node("Crown") { LocalPosition = new Vector3(0, height, 0) };
        var (upgrades, price) = (UpgradesOf(tower, gains, crown), new PriceSign(new Vector3(0, 0.5f, -1.9f), circle));
        var spot = tower == TowerUnitType.SoldierBarrack ? new SoldierBarrackTowerController() : new UpgradedTowerController();
        (spot.upgradedUnitType, spot.defenceUnitUpgrades, spot.unitPrefab) = (tower, upgrades, Assets.Get<ITemplate<BaseUnit>>($"Towers/{tower}"));
        (spot.hologramController, spot.showUnitAnimationInfo) = (hologram, new(0.25f, 0) { curve = Springs.Overshoot });
        (spot.zoneCircle, spot.upgradedUnitStarsComponent, spot.isCanBeRevivedAfterKill) = (circle, stars, true);
        spot.spawnEffectGenerateInfo = DustEffects.Built.Once(circle, delay: Payment.FlightSeconds);
        spot.OnSpawned += (_, _) => price.HoldBack();
        spot.OnUpgraded += star =>
        {
            price.HoldBack();
            Whiten(spot.SpawnedUnit!.UnitDataBehaviour!.MainMesh!);
            Tweens.Delay(Payment.FlightSeconds, (spot, star), static late => Ring(late.spot.Node.Position, late.star)).LinkTo(spot.Node);
        };
        var node = new Node
        {
            Components = { new ModelView { Model = FieldModels.BuildSpot }, upgrades, spot },
            Children = { circle, crown, gains.Node, stars.Node, new Node("Hologram") { Components = { hologram } } },
        };
        Payment.Equip(spot, node, price);
        return node;
    }

    /// <summary>Its new look comes out of the heat.</summary>
    private static void Whiten(ModelView tower) =>
        Tweens.Value(tower, 0.7f, 0f, 1.4f * Payment.FlightSeconds, static (tower, heat) => tower.Look.Flash = heat).SetEase(Ease.InQuad).LinkTo(tower.Node);

    /// <summary>Each star sounds a little higher.</summary>
    private static void Ring(Vector3 place, int star)
    {
        BuildingSounds.TowerUpgraded.PlayAt(place, 1, 0.9f + 0.05f * star);
        Glimpse.Of(TowerEffects.NewStar, place);
    }

    private static DefenceUnitUpgrades UpgradesOf(TowerUnitType tower, UpgradeUnitPopup gains, Node crown)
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
            (upgrades.upgradeUnitPopup, upgrades.isExclusiveFinishUpgrade) = (gains, true);
            upgrades.finishUpgradeInfo = new()
            {
                fireRateMultiplayer = FireRateOfLastStar, unitEffectGenerateInfo = new() { effect = RewardEffects.CrownGlow, parent = crown },
            };
            return upgrades;
        }
    }
}
