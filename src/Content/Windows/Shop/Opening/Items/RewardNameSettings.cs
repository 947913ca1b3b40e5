namespace Content;

/// <summary>How a reward is named while it is shown.</summary>
public sealed class RewardNameSettings
{
    public bool needShowRewardName;

    /// <summary>Of the panel with the name.</summary>
    public Vector2 rectDelta;
    public float maxTextSize;
}
