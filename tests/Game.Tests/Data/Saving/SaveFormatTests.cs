namespace Game.Tests;

/// <summary>Players keep their saves over many versions: no key may change its name, nor any value its form.</summary>
public class SaveFormatTests : DataTest
{
    /// <summary>A line for each key: kind, key, value.</summary>
    private static readonly string[][] player =
        [.. File.ReadAllLines(System.IO.Path.Combine(AppContext.BaseDirectory, "player.txt")).Select(line => line.Split('\t'))];

    [Fact]
    public void APlayersSaveIsReadAndWrittenAsItWas()
    {
        var old = new Store();
        foreach (var line in player)
        {
            switch (line)
            {
                case ["Whole", var key, var value]:
                    old.Set(key, int.Parse(value));
                    break;
                case ["Number", var key, var value]:
                    old.Set(key, float.Parse(value));
                    break;
                case [_, var key, var value]:
                    old.Set(key, value);
                    break;
            }
        }
        var written = new Store();
        foreach (var copy in Values())
        {
            NewGame(old);
            var write = copy();
            NewGame(written);
            write();
        }
        Assert.All(player, line => Assert.Equal(line[2], line[0] switch
        {
            "Whole" => written.GetInt(line[1], int.MinValue).ToString(),
            "Number" => written.GetFloat(line[1]).ToString(),
            _ => written.GetText(line[1]),
        }));
    }

    /// <summary>Each reads a value, and returns what writes it again.</summary>
    private static IEnumerable<Func<Action>> Values()
    {
        foreach (var property in typeof(SaveManager).GetProperties().Where(static property => property.CanWrite))
            yield return Copy(() => property.GetValue(null), value => property.SetValue(null, value));
        foreach (var mode in new[] { ModeType.TowerDefenceMode, ModeType.FarmMode })
        {
            yield return Copy(() => SaveManager.GetLevelSavedInfo(mode), value => SaveManager.SetLevelSavedInfo(mode, value));
            yield return Copy(() => SaveManager.GetModeSavedInfo(mode), value => SaveManager.SetModeSavedInfo(mode, value));
        }
        foreach (var type in Enum.GetValues<CurrencyType>())
            yield return Copy(() => SaveManager.GetCurrency(type), value => SaveManager.SetCurrency(type, value));
        yield return Copy(() => SaveManager.GetTaskSavedInfos(TaskGroupType.Daily), value => SaveManager.SetTaskSavedInfos(TaskGroupType.Daily, value));
        yield return Copy(() => SaveManager.GetPackageSavedInfo(PackageType.Squad), value => SaveManager.SetPackageSavedInfo(PackageType.Squad, value));
        yield return Copy(() => SaveManager.GetFreePackageLastOpenTime(PackageType.Squad),
            value => SaveManager.SetFreePackageLastOpenTime(value, PackageType.Squad));
        yield return Copy(() => SaveManager.GetLimitedAdsOpensCountForPackage(PackageType.Squad),
            value => SaveManager.SetLimitedAdsOpensCountForPackage(PackageType.Squad, value));
        yield return Copy(() => SaveManager.GetLimitedAdsDateTime(PackageType.Squad), value => SaveManager.SetLimitedAdsDateTime(PackageType.Squad, value));
        yield return Copy(() => ProgressManager.LastCompletedLevel, value => ProgressManager.LastCompletedLevel = value);

        static Func<Action> Copy<T>(Func<T> read, Action<T> write) => () =>
        {
            var value = read();
            return () => write(value);
        };
    }
}
