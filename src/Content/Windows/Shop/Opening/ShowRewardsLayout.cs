namespace Content;

/// <summary>How the rewards lie together at the end, for one number of them.</summary>
public sealed class ShowRewardsLayout
{
    /// <summary>One for each reward.</summary>
    public List<Node> places = [];

    /// <summary>Arranges any number of them by itself, where there are no places.</summary>
    public Node? parent;
    public float rewardItemEndScale = 1;

    /// <summary>Real seconds.</summary>
    public float delayBetweenShowItem, delayToShowClaimButton, delayToShowBoostButton;

    /// <summary>Of the title above them.</summary>
    public required Node youGotPosition;
}
