namespace Content;

/// <summary>How a reward flies from its picture to where it is kept: money to its balance, cards to the part of the menu that uses them.</summary>
public sealed class AnimateFlyObjectsInfo
{
    public required FlightArea sky;

    /// <summary>Its item is what cards look like.</summary>
    public required FlyControlPoints flyControlPoints;

    /// <summary>In one flight.</summary>
    public int mostCards = 10;

    /// <summary>Only for the eye: the reward is the player's already, though money is not on show yet.</summary>
    public void Fly(RewardInfo reward, Node start, Action? callback)
    {
        var count = reward.minMaxCount.minValue;
        if (reward.packageRewardType == PackageRewardType.Currency)
        {
            sky.Pay(reward.currencyType, count, start, callback);
            return;
        }
        var route = flyControlPoints.ShallowCopy();
        route.startPoint = start;
        if (MainMenuManager.IsInstanceExist && MainMenuManager.Instance.GetMenuPartButtonTransform(PartOf(reward)) is { } button)
            route.endPoint!.Position = button.Node.Position;
        sky.Controller.StartCollectCurrencyAnimation(Math.Min(count, mostCards), route, callback: callback);
    }

    private static MenuPartType PartOf(RewardInfo reward) =>
        reward.packageRewardType is PackageRewardType.TowerUpgrade or PackageRewardType.TowerSkill ? MenuPartType.Towers : MenuPartType.Squad;
}
