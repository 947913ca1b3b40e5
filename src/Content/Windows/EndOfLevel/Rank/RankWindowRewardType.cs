namespace Content;

/// <summary>What a rank can open.</summary>
public enum RankWindowRewardType
{
    None = 0,
    Character = 1,
    FieldPlace = 2,
}
