namespace Game.Tests;

public class InGameBaseTests : DataTest
{
    private readonly List<float> healths = [];
    private readonly Node[] looks = [.. Enumerable.Range(0, 4).Select(static stage => new Node($"{stage}"))];

    private string Look => string.Join("", looks.Where(static look => look.IsOn).Select(static look => look.Name));

    /// <summary>At 75, 50 and 25 %: one stage a hit, and later hits go on from there, whatever was healed.</summary>
    [Fact]
    public void ItCrumblesStageByStageAndIsMended()
    {
        var home = Open(out var offer);
        foreach (var (damage, look) in ((float, string)[])[(200, "0"), (100, "1"), (500, "2"), (10, "3"), (10, "3")])
        {
            home.Hit(null, damage, false);
            Field.Run(0.5f);
            Assert.Equal(look, Look);
        }
        Assert.True(offer.CanShow);
        offer.Accept();
        Assert.Equal(680, home.CurrentHealth);
        Assert.Equal("1", Look);
        home.Hit(null, 500, false);
        Field.Run(0.5f);
        Assert.Equal("1", Look);
    }

    [Fact]
    public void ItFallsBelowNothingAndBurstsLater()
    {
        var home = Open(out _);
        var deaths = 0;
        home.OnKill += () => deaths++;
        home.Hit(null, 1000, false);
        Assert.Equal((0, true), (home.CurrentHealth, home.IsAlive));
        home.Hit(null, 5, false);
        Assert.Equal((1, false), (deaths, home.IsAlive));
        Assert.Equal([0, -5], healths);
        Clock.TimeScale = 0.1f; // the fall is shown slowly
        Field.Run(0.9f);
        Assert.True(home.baseParent!.IsOn);
        Field.Run(0.2f);
        Assert.False(home.baseParent.IsOn);
        Assert.Single(Scenes.FindAll<BreakableObject>());
    }

    /// <summary>A hit of 100, with half the damage while the squad is away, twice of it from bosses, and three times of it when nothing is left.</summary>
    [Fact]
    public void WhatItSuffersDependsOnSquadBossesAndItsOwnHealth()
    {
        var home = Open(out _);
        Config.base_takenDamage_multiplayer_from_bosses = 2;
        var curve = new DamageMultiplayerByHealthFactor { multiplierCurveByHealthFactor = Curve.Line(1, 3) };
        Config.base_taken_damage_multiplayer_by_health_factor = QanJson.ToJson(curve);
        home.SetReduceDamageValues(15, 0.5f);
        var soldier = Field.Enemy(new Vector3(0, 0, 40));
        var boss = Field.Enemy(new Vector3(0, 0, 50));
        boss.Node.Components.Add(new BossEnemyComponent());
        boss.FindEnemyComponents();
        Assert.Equal(100, Suffer(soldier));
        Assert.Equal(100 * 1.2f, Suffer(soldier), 0.01f); // a tenth is gone
        Assert.Equal(100 * 1.44f * 2, Suffer(boss), 0.01f);
        PlayerController.Instance.Node.Position = new Vector3(0, 0, 16);
        Field.Run(0.5f);
        Assert.Equal(100 * 2.016f / 2, Suffer(soldier), 0.01f);

        float Suffer(Enemy from)
        {
            var before = home.CurrentHealth;
            home.Hit(from, 100, false);
            return before - home.CurrentHealth;
        }
    }

    [Theory]
    [InlineData(0, 0, 1, 1000, 1000)]
    [InlineData(0, 400, 1, 400, 1000)]
    [InlineData(2000, 0, 1.5f, 3000, 3000)]
    [InlineData(0, 0, 0, 1000, 1000)]
    public void ItBeginsWithWhatLevelConfigurationAndSaveSay(float level, float saved, float factor, float health, float most)
    {
        var home = Open(out var offer, home =>
        {
            home.OverridenHealthPoints = level;
            Config.main_base_hp_multiplayer = factor;
            LevelManager.CurrentLevelSavedInfo = new LevelSavedInfo { baseHealthPoint = saved };
        });
        Assert.Equal((health, most), (home.CurrentHealth, home.MaxHealthPoints));
        Assert.Equal(saved > 0 ? ("2", true) : ("0", false), (Look, offer.CanShow));
    }

    private InGameBase Open(out Offer offer, Action<InGameBase>? author = null)
    {
        Field.Open();
        var building = new Node("Building");
        var sign = new Node("Sign");
        var skins = new UpgradedSkinComponent();
        for (var stage = 0; stage < looks.Length; stage++)
        {
            var look = looks[stage];
            var skin = new SkinInfo { isChangeVisual = false, objectToActive = { look }, objectToDisable = [.. looks.Where(other => other != look)] };
            skins.skinsByUpgradeInfo[stage] = new SkinsList { skins = { skin } };
            look.IsOn = stage == 0;
            building.Children.Add(look);
        }
        var home = new InGameBase
        {
            healthSettings = new() { healthPoints = 1000, canHeal = false, canRespawn = false, isNeedDestroy = false },
            unitDataBehaviour = new UnitDataBehaviour { healthbarPositionTransform = sign }, baseParent = building,
            upgradedSkinComponent = skins, healthFactorsToChangeSkin = [0.75f, 0.5f, 0.25f],
            brokenBase = new Template<BreakableObject>("Ruin", static () => new Node { Components = { new BreakableObject() } }),
            rewardHealSettings = new()
            {
                neededHealthFactor = 0.5f, healAmount = 0.5f,
                healRewardPopup = new Template<Offer>("Offer", static () => new Node { Components = { new Offer() } }),
            },
        };
        home.OnHealthChanged += healths.Add;
        Scenes.Active.Add(new Node("Base") { Components = { home, skins, home.unitDataBehaviour }, Children = { building, sign } });
        author?.Invoke(home);
        Field.Run(0.02f);
        offer = Scenes.Find<Offer>()!;
        return home;
    }

    private sealed class Offer : HealBaseRewardPopup
    {
        public bool CanShow { get; private set; }

        public override void SetCanShow(bool value) => CanShow = value;

        public void Accept() => RaiseRewardGot();
    }
}
