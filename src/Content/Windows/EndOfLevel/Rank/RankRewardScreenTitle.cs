namespace Content;

/// <summary>Badge and name of a new rank.</summary>
public sealed class RankRewardScreenTitle : Component
{
    public required Image rankIcon;
    public required Label rankText;

    /// <summary>As high as the name needs.</summary>
    public required Rect backgroundRect, flareMask;

    /// <summary>Effects lie where the place is, but not on it.</summary>
    public required Node effectsContainer, effectsPosition;
    public required BaseAnimation showHideAnimation;

    public void Initialize(RankInfo info, CommonRankData data, float backgroundHeight, float flareMaskHeight)
    {
        rankIcon.Picture = data.mainSprite;
        rankText.Text = info.RankName;
        backgroundRect.Size = backgroundRect.Size with { Y = backgroundHeight };
        flareMask.Size = flareMask.Size with { Y = flareMaskHeight };
        effectsContainer.Position = effectsPosition.Position;
    }

    public void Show() => showHideAnimation.Show();

    public void Hide() => showHideAnimation.Hide();
}
