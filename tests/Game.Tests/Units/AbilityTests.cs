namespace Game.Tests;

public class AbilityTests
{
    [Fact]
    public void ASkillEndsWithEachLifeAndBeginsAnewWithTheNext()
    {
        Field.Open();
        var gift = new Gift();
        var skills = new CharacterSkillsComponent();
        var soldier = Field.Soldier(author: unit => unit.unitComponents.Add(skills));
        soldier.Node.Components.Add(skills);
        skills.ApplySkills([gift, gift]);
        Assert.Equal(2, gift.Living);
        for (var deaths = 0; deaths < 3; deaths++)
        {
            soldier.KillInstant();
            Assert.Equal(0, gift.Living);
            soldier.Respawn(true);
            Assert.Equal(2, gift.Living);
        }
        soldier.Respawn(true); // brought back alive
        Assert.Equal(2, gift.Living);
        soldier.Node.Destroy();
        Field.Run(0.1f);
        Assert.Equal(0, gift.Living);
    }

    [Fact]
    public void AHeavyHitDropsEverythingDownToItsThreshold()
    {
        Field.Open();
        var pickup = Loot.Of(CurrencyType.Steel);
        var drops = new DropResourcesUnitComponent { dropPoint = new Node(), directionPoint = new Node { LocalPosition = Vector3.UnitZ } };
        foreach (var (share, pieces) in ((float, int)[])[(0.25f, 1), (0.75f, 3), (0.5f, 2)])
        {
            var content = new BaseChest.ResourceToDrop { resourceToDrop = pickup, resourceAmount = 1, resourcesToDrop = pieces };
        {
            drops.dropResourcesByHealth.Add(new DropResourcesByHealthInfo
            {
                healthFactor = share, resourcesToDrop = { content, new BaseChest.ResourceToDrop() },
            });
        }
        }
        var soldier = Field.Soldier(author: unit => unit.model!.Components.Add(drops));
        foreach (var (damage, pieces) in ((float, int)[])[(20, 0), (40, 5), (14, 5), (1, 6), (10, 6)])
        {
            soldier.Hit(null, damage, false);
            Assert.Equal(pieces, Scenes.FindAll<Resource>().Count());
        }
    }

    [Theory]
    [InlineData(0, 100, 2)]
    [InlineData(1, 150, 9)]
    public void TheSecondBalanceChangesThingsAsTheyWake(int isOn, float health, float scale)
    {
        Field.Open();
        PlexaDefaultConfig.Config.is_new_levels_settings = isOn;
        var other = new NewLevelsComponent { healthSettings = new HealthSettings { healthPoints = 150 } };
        Assert.Equal(health, Field.Soldier(author: unit => unit.model!.Components.Add(other)).MaxHealthPoints);
        var settings = new NewLevelsSettings
        {
            rewriters = { new ScaleNewLevelsRewriter { scaleMultiplier = 1.5f }, new ScaleNewLevelsRewriter { scaleMultiplier = 3 } },
        };
        var thing = new Node { LocalScale = new Vector3(2), Components = { settings } };
        Scenes.Active.Add(thing);
        Assert.Equal(new Vector3(scale), thing.LocalScale);
    }

    private sealed class Gift() : BaseSkillSettings("Gift")
    {
        public int Living { get; private set; }

        public override Skill CreateSkill(BaseCharacter character) => new Given(this, character);
        public override string GetDescriptionTextByPatten(string pattern) => pattern;

        private sealed class Given : Skill
        {
            private readonly Gift gift;

            public Given(Gift gift, BaseCharacter character) : base(character)
            {
                this.gift = gift;
                gift.Living++;
            }

            public override void Release() => gift.Living--;
        }
    }
}
