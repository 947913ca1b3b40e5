namespace Content;

/// <summary>One of the parameters of a soldier or a tower, with its icon and name. A chance is shown in percent.</summary>
public sealed class UiCharacterParameter : UiUpgradedParameter
{
    /// <summary>Single precision makes 58.99999 of 0.59 × 100.</summary>
    private const float RoundingError = 0.001f;

    public required CharacterParameterType type;
    public required Image iconImage;

    public CharacterParameterType CharacterParameterType => type;

    public override void InitializeParameters(float value, float additionalValue, bool isNeedAnimate, bool isMaxUpgrades)
    {
        if (type == CharacterParameterType.CriticalChance)
        {
            valuePostfix = "%";
            value = Percent(value);
            additionalValue = Percent(additionalValue);
        }
        var data = CommonObjectsData.GetParameterData(type);
        iconImage.Picture = data.upgradeIconSprite;
        InitializeTexts(data.Name, LocalizedTexts.FORMAT_ZERO_VALUE);
        base.InitializeParameters(value, additionalValue, isNeedAnimate, isMaxUpgrades);
    }

    private static int Percent(float share) => (int)(share * 100 + RoundingError);
}
