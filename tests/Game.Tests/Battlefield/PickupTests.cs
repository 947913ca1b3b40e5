namespace Game.Tests;

public class PickupTests : DataTest
{
    private static int Money => SaveManager.GetCurrency(CurrencyType.Money);

    /// <summary>Halves go to the even number.</summary>
    [Theory]
    [InlineData(CurrencyType.Money, 1.25f, 2, true, 2)]
    [InlineData(CurrencyType.Money, 1.25f, 6, false, 8)]
    [InlineData(CurrencyType.Gold, 1.5f, 3, false, 4)]
    [InlineData(CurrencyType.Steel, 1.5f, 3, true, 4)]
    [InlineData(CurrencyType.Steel, 1.5f, 3, false, 3)]
    public void TheLevelMultipliesWhatItIsWorth(CurrencyType type, float multiplier, int count, bool isFromEnemy, int worth)
    {
        Open(multiplier);
        Assert.Equal(worth, Drop(type, default, count, isFromEnemy).Amount);
    }

    [Fact]
    public void ItLiesForAMomentAndFliesToWhoeverIsNear()
    {
        Open();
        var collector = Collector.Place(new Vector3(2, 0, 0));
        var near = Drop(CurrencyType.Money, default, 5);
        var far = Drop(CurrencyType.Money, new Vector3(-3, 0, 0), 7);
        Field.Run(0.7f);
        Assert.False(near.ResourceMagnet.IsFlying);
        Field.Run(0.3f);
        Assert.True(near.ResourceMagnet.IsFlying);
        collector.Node.Position = new Vector3(2, 0, 30); // it follows him
        Field.Run(0.7f);
        Assert.Equal((5, false), (Money, near.Node.IsActive));
        Field.Run(10);
        Assert.Equal([far], ResourcesStorage.Instance.Resources);

        collector.Node.Position = far.Node.Position + new Vector3(0, 0, 0.2f); // it sleeps by now
        Field.Run(1);
        Assert.Equal(12, Money);
        var again = Drop(CurrencyType.Money, new Vector3(0, 0, 50), 3); // from the pool
        Field.Run(2);
        Assert.Equal((12, true, Vector3.One), (Money, again.Node.IsActive, again.Node.LocalScale));
    }

    [Fact]
    public void NothingIsLostWhenItsCollectorIs()
    {
        Open();
        var mortal = Collector.Place(new Vector3(1.5f, 0, 0));
        Drop(CurrencyType.Money, default, 5);
        Field.Run(1);
        mortal.CanCollect = false;
        Field.Run(0.04f);
        Assert.Equal(5, Money);

        mortal.CanCollect = true;
        var second = Drop(CurrencyType.Money, default, 5);
        Field.Run(1.3f);
        mortal.Node.Destroy();
        Field.Run(1);
        Assert.Equal((5, true, Vector3.One), (Money, second.Node.IsActive, second.Node.LocalScale));
        Collector.Place(second.Node.Position + new Vector3(1, 0, 0));
        Field.Run(1);
        Assert.Equal(10, Money);
    }

    [Fact]
    public void AfterAWinAllComesThatBelongsToThePlayer()
    {
        Open();
        foreach (var type in templates.Keys)
            CommonObjectsData.Instance.collectableResourcesData[type] = new() { belongsToLevel = type == CurrencyType.Steel };
        foreach (var type in (CurrencyType[])[CurrencyType.Money, CurrencyType.Gold, CurrencyType.Steel])
            Drop(type, new Vector3(0, 0, 40), 5);
        var soldier = new FollowerPlayer { playerActivator = new PlayerActivator() };
        Scenes.Active.Add(new Node { Components = { soldier } });
        Resource.ForceMovePlayer = soldier;
        Field.Run(0.04f);
        Assert.Equal((5, 5, 0), (Money, SaveManager.GetCurrency(CurrencyType.Gold), SaveManager.GetCurrency(CurrencyType.Steel)));
    }

    [Theory]
    [InlineData(false, 5, 0)]
    [InlineData(true, 0, 5)]
    public void GoldOfAdvertisementsIsCountedApart(bool isFromAds, int found, int paid)
    {
        Open();
        LevelManager.CurrentLevelSavedInfo = new LevelSavedInfo("meadow_01");
        var gold = Drop(CurrencyType.Gold, default, 5);
        gold.IsFromAds = isFromAds;
        var collector = Collector.Place(new Vector3(9, 0, 0));
        gold.CollectResource(collector, collector.Node);
        gold.CollectResource(collector, collector.Node);
        var earnings = LevelManager.CurrentLevelSavedInfo.Earnings;
        Assert.Equal(5, SaveManager.GetCurrency(CurrencyType.Gold));
        Assert.Equal((found, paid), (earnings.FreeGold, earnings.goldByAds));
    }

    private static void Open(float multiplier = 1)
    {
        Field.Open();
        Scenes.Active.Add(new Node
        {
            Components = { new ResourcesStorage { LevelMoneyMultiplier = multiplier, LevelGoldMultiplier = multiplier, LevelSteelMultiplier = multiplier } },
        });
    }

    private static Resource Drop(CurrencyType type, Vector3 place, int count, bool isFromEnemy = true)
    {
        var dropped = Pool.Take(templates[type], place);
        dropped.Initialize(count, isFromEnemy);
        return dropped;
    }

    private static readonly Dictionary<CurrencyType, Template<Resource>> templates =
        new[] { CurrencyType.Money, CurrencyType.Gold, CurrencyType.Steel }.ToDictionary(static type => type, Loot.Of);

    private sealed class Collector : Component, IResourceCollector
    {
        public Node RecoursesNotificationParent => Node;
        public bool CanCollect { get; set; } = true;

        public static Collector Place(Vector3 at)
        {
            var collector = new Collector();
            Scenes.Active.Add(new Node { LocalPosition = at, Components = { new Body { IsKinematic = true }, new CapsuleCollider(0.35f, 1.8f), collector } });
            return collector;
        }

        public int MultiplyResourceAmount(int amount) => amount;
    }
}
