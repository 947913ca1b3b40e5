using System.Globalization;

namespace Game;

/// <summary>A task as remote configuration describes it. Saved tasks find it by a key made of all its fields, in this order.</summary>
public sealed class TaskInfo
{
    public const string TASK_INFO_KEY_FORMAT = "TaskInfo{0}";

    public TaskType taskType;
    public TaskComplexity taskComplexity = TaskComplexity.Easy;
    public TaskApproximation taskApproximation = TaskApproximation.Any;
    public MenuPartType goNowMenuPartType;

    /// <summary>Something can be done for it now. Whoever reads of a start of the game has started it already.</summary>
    public bool LeadsSomewhere => taskType != TaskType.GameEntry;
    public float count;
    public CurrencyType currencyType;
    public PackageType packageType;
    public PlayerUnitType characterType;
    public UpgradeType upgradeType;
    public TowerUnitType towerType;
    public ModeType modeType;

    public string Key => key ??= string.Format(CultureInfo.InvariantCulture, TASK_INFO_KEY_FORMAT, string.Join('.', KeyParts()));
    private string? key;

    private IEnumerable<object> KeyParts()
    {
        Enum[] before = [taskType, taskComplexity, taskApproximation, goNowMenuPartType];
        Enum[] after = [currencyType, packageType, characterType, upgradeType, towerType, modeType];
        return [.. before.Where(IsSet), count.ToString(CultureInfo.InvariantCulture), .. after.Where(IsSet)];
    }

    private static bool IsSet(Enum value) => Convert.ToInt32(value, CultureInfo.InvariantCulture) != 0;
}
