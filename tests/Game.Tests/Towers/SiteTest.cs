namespace Game.Tests;

/// <summary>A squad of one beside a build spot, whose towers have four stars for 20, 30, 50 and 80 steel.</summary>
public abstract class SiteTest : DataTest
{
    protected static readonly int[] Prices = [20, 30, 50, 80];

    private static readonly Vector3 away = new(0, 0, -20);

    private static readonly Template<FlyingPiece> bar = new("Tests/Bar", static () => new Node { Components = { new FlyingPiece() } });
    private static readonly Template<BaseUnit> tower = new("Tests/WoodenTower", static () => new Node { Components = { new Keep() } });

    private readonly FloatingJoystick joystick = new() { background = new Rect(), handle = new Rect() };
    private readonly Node lead;

    protected SiteTest()
    {
        Layers.MeetOnly(Layer.LeadZone, Layer.Lead);
        Balances.Open();
        PlexaApp.init(new OwnSdk());
        var ring = new Node { Rect = joystick.background };
        var knob = new Node { Rect = joystick.handle };
        Scenes.Active.Add(new Canvas { Components = { joystick }, Children = { ring, knob } });
        lead = new Node
        {
            Layer = Layer.Lead, LocalPosition = away,
            Components = { new Body { IsKinematic = true }, new BoxCollider(1, 1, 1), new SphereCollider(0.5f), new PointToFollow() },
        };
        Scenes.Active.Add(lead);
        Scenes.Active.Add(new Node
        {
            Components = { new PlayerController { canReceiveDamage = true }, new RewardTicketUser(), new RankPointsUiController(), new HapticsManager() },
        });
        var soldier = new FollowerPlayer();
        Scenes.Active.Add(new Node("Soldier") { IsOn = false, Components = { soldier } });
        PlayerController.Instance.AllCharacters.Add(soldier);
        Config.tower_upgrades = QanJson.ToJson(new TowersRemoteInfo
        {
            towerUpgradesList =
            [
                new TowerUpgrades
                {
                    towerUnitType = TowerUnitType.MachineGun, upgradeMultipliers = [new() { multiplier = 1 }, new() { multiplier = 1.5f }],
                    towerUpgradeInfos = { upgrades = [.. Prices.Select(static (_, star) => Star(10 * (star + 1), 100 * (star + 1)))] },
                },
            ],
        });
    }

    protected static int Steel
    {
        get => SaveManager.GetCurrency(CurrencyType.Steel);
        set => CurrencyManager.SetCurrency(CurrencyType.Steel, value, AddingType.Prefs);
    }

    protected static RemoteUpgradeInfo Star(float damage, float health) => new()
    {
        parametersInfo = [new(CharacterParameterType.Damage, damage), new(CharacterParameterType.Health, health)],
    };

    /// <summary>As a template has it: nobody has opened it yet.</summary>
    protected static UpgradedTowerController Spot(Action<UpgradedTowerController>? author = null)
    {
        var upgrades = new DefenceUnitDefaultUpgrades
        {
            upgradeInfos = [.. Prices.Select(static price => new UpgradeInfo { price = price, stackAmount = price / 2 })],
        };
        var offer = new Node("Offer") { Rect = new Rect() };
        var price = new InGameResourceCurrencyPopup
        {
            textParent = new Node("Price") { Rect = new Rect() }, textCount = new Label("", new TextStyle(20, Colour.White)),
            rewardInfo = { rewardView = offer, fillImage = new Image(), fillDuration = 1 },
        };
        var spot = new UpgradedTowerController
        {
            upgradedUnitType = TowerUnitType.MachineGun, defenceUnitUpgrades = upgrades,
            unitPrefab = tower, gateCurrencyPopup = price, isCanBeRevivedAfterKill = true,
            transferResourcesZone = new TriggerCollisionChecker(), showResourcesZone = new TriggerCollisionChecker(),
            spawnDelay = 0.1f, resourceFlyDuration = 0.2f,
            resourcesToTransfer = { new ResourceToTransfer { resourcePrefab = bar, resourceType = CurrencyType.Steel } },
        };
        author?.Invoke(spot);
        Scenes.Active.Add(new Node("Spot")
        {
            Components = { upgrades, spot },
            Children =
            {
                Zone(1.8f, spot.transferResourcesZone), Zone(5, spot.showResourcesZone),
                new Node("Sign") { Components = { price }, Children = { price.textParent, offer } },
            },
        });
        return spot;
    }

    protected static UpgradedTowerController OpenSpot(Action<UpgradedTowerController>? author = null)
    {
        var spot = Spot(author);
        spot.Initialize();
        Frame();
        return spot;
    }

    /// <summary>A place without a sign.</summary>
    protected static void Sell(OneTimeDefenceUnit place)
    {
        place.transferResourcesZone = new TriggerCollisionChecker();
        place.resourcesToTransfer.Add(new ResourceToTransfer { resourcePrefab = bar, resourceType = CurrencyType.Steel });
        Scenes.Active.Add(new Node("Trap") { Components = { place }, Children = { Zone(1.8f, place.transferResourcesZone) } });
        Frame();
    }

    /// <summary>What the spot asks for now.</summary>
    protected static string Sign(UpgradedTowerController spot)
    {
        var price = (InGameResourceCurrencyPopup)spot.gateCurrencyPopup!;
        return !price.Node.IsOn ? "closed" : price.rewardInfo.rewardView!.IsOn ? "offer" : price.textCount!.Text;
    }

    /// <summary>Walks in, and lets go of the joystick.</summary>
    protected void Enter(Vector3 place = default)
    {
        lead.Position = place;
        Frame(2);
        joystick.LetGo();
    }

    /// <summary>Lets go of the joystick, and is there so many frames later.</summary>
    protected void RollIn(int frames = 0)
    {
        joystick.LetGo();
        Frame(frames);
        lead.Position = Vector3.Zero;
        Frame(2);
    }

    protected void Leave()
    {
        lead.Position = away;
        Frame(2);
    }

    /// <summary>For so long that everything could be paid.</summary>
    protected void Pay()
    {
        Enter();
        Frame(100);
        Leave();
    }

    private static Node Zone(float radius, TriggerCollisionChecker checker) =>
        new() { Layer = Layer.LeadZone, Components = { new SphereCollider(radius) { IsTrigger = true }, checker } };

    private sealed class Keep : BaseUnit;
}
