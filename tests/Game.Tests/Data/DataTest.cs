namespace Game.Tests;

/// <summary>A new game for each test, on 7 March 2025 at 14:05:09, with a small catalogue and a balance that the test fills.</summary>
public abstract class DataTest : SteppedTest
{
    protected static readonly DateTime Start = new(2025, 3, 7, 14, 5, 9);

    static DataTest()
    {
        Assets.Add(new CommonObjectsData());
        Assets.Add(new LocalizationConfig());
        Assets.Add(new LevelsInfo());
        Assets.Add(new TowersSkills { towersAbilitiesInfos = { new(new SampleSkill("Skills/Poison")) } });
    }

    protected DataTest()
    {
        NewGame(new Store());
        LevelsInfo.Instance.levelInfos.Clear();
        foreach (var (type, rarities) in new[]
        {
            (PlayerUnitType.Soldier, new[] { RarityType.Rare, RarityType.Epic, RarityType.Legendary }),
            (PlayerUnitType.Sniper, [RarityType.SuperRare]),
        })
        {
            var card = new CommonUnitCardData();
            foreach (var rarity in rarities)
                card.skillsByRarity.Add(rarity, new SkillData());
            CommonObjectsData.Instance.unitCardsData[type] = card;
        }
    }

    protected static OwnSdk Sdk => (OwnSdk)PlexaApp.Sdk;

    protected static void NewGame(Store store) => App.Reset(new AppOptions { Seed = 1, Store = store, StartDate = Start });

    /// <summary>The reports of this name since the start, each as "first second text more".</summary>
    protected static string Reports(string name) =>
        string.Join("; ", Sdk.Reports.Where(report => report.Name == name).Select(report => report.ToString()[(name.Length + 1)..]));
}
