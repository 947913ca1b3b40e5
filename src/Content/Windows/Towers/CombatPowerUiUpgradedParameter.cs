namespace Content;

/// <summary>The tower's power. At the last level, when nothing can be added, it moves into the middle.</summary>
public sealed class CombatPowerUiUpgradedParameter : UiUpgradedParameter
{
    /// <summary>What holds the value and what is added.</summary>
    public required Row horizontalLayoutGroup;

    /// <summary>Units kept free at both ends of the row at the last level.</summary>
    public float maxLevelLeftRightOffset;

    private Margins defaultHorizontalLayoutLeftRight;
    private bool isNextUpgradeMax;

    public override void InitializeParameters(float value, float additionalValue, bool isNeedAnimate, bool isMaxUpgrades)
    {
        isNextUpgradeMax = isMaxUpgrades;
        base.InitializeParameters(value, additionalValue, isNeedAnimate, isMaxUpgrades);
    }

    public override void UpdatePreviousParameters(float value, float additionalValue, string mainValuePostfix)
    {
        base.UpdatePreviousParameters(value, additionalValue, mainValuePostfix);
        var usual = defaultHorizontalLayoutLeftRight;
        horizontalLayoutGroup.Margins = isNextUpgradeMax ? usual with { Left = maxLevelLeftRightOffset, Right = maxLevelLeftRightOffset } : usual;
    }

    protected override void Wake() => defaultHorizontalLayoutLeftRight = horizontalLayoutGroup.Margins;
}
