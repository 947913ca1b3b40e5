namespace Game;

/// <summary>Questions that the tables of soldiers and of towers answer alike.</summary>
internal static class CardLevels
{
    /// <summary>Rows by level. Where two describe one level, the first holds.</summary>
    public static Dictionary<int, CardLevelInfo> ByLevel(List<CardLevelInfo> rows)
    {
        var byLevel = new Dictionary<int, CardLevelInfo>();
        foreach (var row in rows)
            byLevel.TryAdd(row.upgradeLevelNumber, row);
        return byLevel;
    }

    /// <summary>1 without skills; each further skill adds its own share.</summary>
    public static float SkillsFactor(List<float> factors, int skillsCount)
    {
        var factor = 1f;
        for (var i = 0; i < skillsCount && i < factors.Count; i++)
            factor += factors[i];
        return factor;
    }
}
