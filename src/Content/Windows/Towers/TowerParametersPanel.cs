namespace Content;

/// <summary>What a tower can do with a number of stars. It opens over the prices to show all of it.</summary>
public sealed class TowerParametersPanel : Component
{
    /// <summary>True when it has opened.</summary>
    public event Action<bool>? OnMoreStateChanged;

    public List<UiCharacterParameter> uiCharacterParameters = [];

    /// <summary>The second one covers everything else while the panel is open.</summary>
    public required CustomButton openMoreButton, lockScreenButton;
    public required BaseAnimation showMoreAnimations;

    public void ShowMore() => SetOpen(true);

    public void HideMore() => SetOpen(false);

    public void Setup(UpgradedTowerController controller, int starsCount, int upgradeLevel, bool isNeedAnimate)
    {
        var upgrades = controller.defenceUnitUpgrades;
        upgrades.Initialize(controller.upgradedUnitType);
        var now = upgrades.GetAllParameters(starsCount, upgradeLevel, controller, out var isLastUpgrade);
        var next = upgrades.GetAllParameters(starsCount, upgradeLevel + 1, controller, out _);
        foreach (var row in uiCharacterParameters)
        {
            var value = now[row.CharacterParameterType];
            row.InitializeParameters(value, next[row.CharacterParameterType] - value, isNeedAnimate, isLastUpgrade);
        }
    }

    protected override void Wake()
    {
        openMoreButton.Button.Clicked += _ => ShowMore();
        lockScreenButton.Button.Clicked += _ => HideMore();
    }

    private void SetOpen(bool isOpen)
    {
        lockScreenButton.Node.IsOn = isOpen;
        openMoreButton.Node.IsOn = !isOpen;
        if (isOpen)
            showMoreAnimations.Show();
        else
            showMoreAnimations.Hide();
        OnMoreStateChanged?.Invoke(isOpen);
    }
}
