/*
 * Keeps one list of skill records in memory, read from SaveManager at first use, and answers from
 * it which skills are owned and where they sit. Each change follows the same order: alter the
 * record, save the whole list, then raise the event, so listeners find the new state already
 * saved. Slots are stored inside the skill's record, so finding what a tower carries means
 * searching the skills. Clearing the caches drops the list, and with it whatever was changed but
 * not saved.
 */
namespace Game;

/// <summary>The tower skills that the player owns, and the slots they sit on. Read once, and written back after each change.</summary>
public static class TowerSkillsStorage
{
    private static List<TowerSavedAbilityInfo>? savedAbilities;
    /// <summary>
    /// While this is null, each question asks the configuration again; once found, it stays until
    /// Clear.
    /// </summary>
    private static BaseSkillSettingInfo? defaultSkillSettingInfo;

    static TowerSkillsStorage() => Caches.AtClear(Clear);

    /// <summary>
    /// Names only the tower, so a listener has to ask which slot changed.
    /// </summary>
    public static event Action<TowerUnitType>? OnAbilityEquipped;
    public static event Action? OnAbilityAdded;
    public static event Action<TowerUnitType>? OnAbilityUnequipped;

    /// <summary>The stored records themselves.</summary>
    public static List<TowerSavedAbilityInfo> SavedAbilities => savedAbilities ??= SaveManager.TowerSkills;

    /// <summary>
    /// Passes over the list kept here and asks SaveManager each time.
    /// </summary>
    public static List<TowerSavedAbilityInfo> SaveAbilitiesNonCached => SaveManager.TowerSkills;

    /// <summary>Null while remote configuration says nothing.</summary>
    public static BaseSkillSettingInfo? DefaultSkillSettingInfo =>
        defaultSkillSettingInfo ??= AbTestController.RemoteSkillSettingInfo.defaultBaseSkillSettingsInfo;

    public static BaseSkillSettingInfo? GetBaseSkillSettingInfo() => DefaultSkillSettingInfo;

    public static TowerSavedAbilityInfo? GetTowerAbilityInfo(string key) => SavedAbilities.Find(skill => skill.key == key);

    /// <summary>
    /// A skill without a record counts as 0.
    /// </summary>
    public static int GetSkillsCountByKey(string key) => GetTowerAbilityInfo(key)?.count ?? 0;

    /// <summary>Empty for a free slot.</summary>
    public static string GetEquippedAbilityForTower(TowerUnitType type, int placeIndex) =>
        SavedAbilities.Find(skill => skill.equippedTower.Exists(slot => slot.IsAt(type, placeIndex)))?.key ?? "";

    /// <summary>A skill on both slots comes twice.</summary>
    public static List<string> GetAllAbilityForTower(TowerUnitType type)
    {
        // The order is that of the records, not of the slots: if the first skill sits on place 1
        // and the second on place 0, the first still comes first.
        var keys = new List<string>();
        foreach (var skill in SavedAbilities)
        {
            foreach (var slot in skill.equippedTower)
            {
                if (slot.unitType == type)
                    keys.Add(skill.key);
            }
        }
        return keys;
    }

    /// <summary>Free the slot first: this takes nothing off it.</summary>
    public static void EquipAbility(string key, TowerUnitType type, int placeIndex)
    {
        // A skill without a record gets one with a count of 1; equipping leaves an existing count
        // as it is.
        var skill = GetTowerAbilityInfo(key) ?? AddRecord(key, 1);
        skill.equippedTower.Add(new EquippedSkillInfo { unitType = type, placeIndex = placeIndex });
        Save();
        OnAbilityEquipped?.Invoke(type);
    }

    public static void UnEquipAbility(string key, TowerUnitType type, int placeIndex)
    {
        // Null for a skill without a record; then nothing is removed, yet the list is saved and
        // the event raised all the same.
        var slots = GetTowerAbilityInfo(key)?.equippedTower;
        if (slots?.Find(slot => slot.IsAt(type, placeIndex)) is { } taken)
            slots.Remove(taken);
        Save();
        OnAbilityUnequipped?.Invoke(type);
    }

    /// <summary>
    /// A new record starts at 0, so adding 3 gives 3 and not 4. A negative count takes copies off,
    /// and the record stays even at 0.
    /// </summary>
    public static void AddSkill(string key, int count, string? placeForAnalytic)
    {
        (GetTowerAbilityInfo(key) ?? AddRecord(key, 0)).count += count;
        TryLogSkillCards(key, count, placeForAnalytic);
        Save();
        OnAbilityAdded?.Invoke();
    }

    public static void Save() => SaveManager.TowerSkills = SavedAbilities;

    public static void TryLogSkillCards(string key, int amount, string? place)
    {
        // A change of 0 or one without a place goes unreported. For -2 the third argument is
        // false, which marks a loss.
        if (amount != 0 && !place.IsNullOrEmpty())
            AnalyticsManager.TrackTowerSkillCards(key, amount, amount > 0, place);
    }

    /// <summary>The next question reads the store again.</summary>
    public static void Clear() => (savedAbilities, defaultSkillSettingInfo) = (null, null);

    /// <summary>
    /// Does not look for an existing record and does not save: callers search by key first and save
    /// afterwards.
    /// </summary>
    private static TowerSavedAbilityInfo AddRecord(string key, int count)
    {
        var skill = new TowerSavedAbilityInfo { key = key, count = count };
        SavedAbilities.Add(skill);
        return skill;
    }
}
