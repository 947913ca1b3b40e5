namespace Content;

/// <summary>How a reward flies from its picture to where it is kept: money to its balance, cards to the part of the menu that uses them.</summary>
public sealed class AnimateFlyObjectsInfo
{
    public required FlyValueInUiController flyValueInUiController;

    /// <summary>Its item is what cards look like.</summary>
    public required FlyControlPoints flyControlPoints;

    /// <summary>The most icons of one flight.</summary>
    public int moneyCount = 10;

    /// <summary>Only for the eye: the reward is the player's already, though money is not on show yet.</summary>
    public void Fly(RewardInfo reward, Node start, Action? callback)
    {
        var count = reward.minMaxCount.minValue;
        var route = flyControlPoints.ShallowCopy();
        var icons = Math.Min(count, moneyCount);
        route.startPoint = start;
        if (reward.packageRewardType == PackageRewardType.Currency)
        {
            CurrencyItemsController.Instance.ShowValueBar(reward.currencyType);
            route.item = route.GetFlyObject(reward.currencyType);
            flyValueInUiController.AddCurrencyByFlight(
                reward.currencyType, count, icons, newFlyControlPoints: route, callback: callback, isNeedAddCurrencyToPrefs: false);
            return;
        }
        if (MainMenuManager.IsInstanceExist && MainMenuManager.Instance.GetMenuPartButtonTransform(PartOf(reward)) is { } button)
            route.endPoint!.Position = button.Node.Position;
        flyValueInUiController.StartCollectCurrencyAnimation(icons, route, callback: callback);
    }

    private static MenuPartType PartOf(RewardInfo reward) =>
        reward.packageRewardType is PackageRewardType.TowerUpgrade or PackageRewardType.TowerSkill ? MenuPartType.Towers : MenuPartType.Squad;
}
