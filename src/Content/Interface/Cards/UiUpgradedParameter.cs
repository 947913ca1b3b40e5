using System.Globalization;

namespace Content;

/// <summary>A value, and beside it what the next upgrade adds. After an upgrade it counts up to the new one.</summary>
public class UiUpgradedParameter : Component
{
    private const string NumberFormat = "0.##";

    public Label? parameterNameText;
    public required Label valueText, additionalValueText;

    /// <summary>How long the value counts up.</summary>
    public TweenAnimationInfo changeParameterTextAnimationInfo = new(0.4f, 0) { isNeedIgnoreTimeScale = true };

    /// <summary>Beside what is added.</summary>
    public Image? upgradeArrowImage;
    public required BaseAnimation showHideAdditionalValueAnimation;

    /// <summary>Played when an upgrade is shown.</summary>
    public List<TweenPlayer> upgradeAnimations = [];

    protected string valuePostfix = "";

    private string patternString = LocalizedTexts.FORMAT_ZERO_VALUE;
    private float previousValue, value, additionalValue;
    private Tween changeParametersTween;

    /// <param name="valuePatternString">"{0}" stands for the value</param>
    public void InitializeTexts(string parameterName, string valuePatternString)
    {
        parameterNameText?.Text = parameterName;
        patternString = valuePatternString;
    }

    public virtual void InitializeParameters(float value, float additionalValue, bool isNeedAnimate, bool isMaxUpgrades)
    {
        changeParametersTween.Complete();
        this.value = value;
        this.additionalValue = additionalValue;
        if (!isNeedAnimate)
        {
            ShowAddition(isImmediately: true);
            return;
        }
        HideAddition();
        var counting = Tweens.Value(this, 0f, 1f, changeParameterTextAnimationInfo.Duration,
            static (row, share) => row.ChangeParameterText(row.value, share, row.valuePostfix));
        changeParametersTween = changeParameterTextAnimationInfo.Setup(counting, Node).OnDone(this, static row => row.ShowAddition(isImmediately: false));
        if ((isMaxUpgrades || additionalValue > 0) && upgradeAnimations is [{ IsPlaying: false }, ..])
            upgradeAnimations.ForEach(static animation => animation.Rebuild());
    }

    public virtual void UpdatePreviousParameters(float value, float additionalValue, string mainValuePostfix)
    {
        previousValue = value;
        ChangeValueText(value, mainValuePostfix);
        additionalValueText.Text = $"+{Written(additionalValue)}";
    }

    public void ChangeValueText(float value, string postfix) =>
        valueText.Text = string.Format(CultureInfo.InvariantCulture, patternString, Written(value)) + postfix;

    /// <summary>On the way from the last value to a new one, in whole steps.</summary>
    public void ChangeParameterText(float value, float interpolation, string mainValuePostfix) =>
        ChangeValueText(MathF.Ceiling(float.Lerp(previousValue, value, Math.Clamp(interpolation, 0, 1))), mainValuePostfix);

    private static string Written(float value) => value.ToString(NumberFormat, PlexaController.Numbers);

    private void ShowAddition(bool isImmediately)
    {
        var isAnythingAdded = additionalValue > 0;
        SwitchAddition(isAnythingAdded);
        if (isAnythingAdded)
            showHideAdditionalValueAnimation.Show(isImmediately);
        else if (isImmediately)
            showHideAdditionalValueAnimation.Hide(isImmediately: true);
        UpdatePreviousParameters(value, additionalValue, valuePostfix);
    }

    private void HideAddition()
    {
        if (showHideAdditionalValueAnimation.HideTime <= 0 && additionalValue <= 0)
            SwitchAddition(false);
        else
            showHideAdditionalValueAnimation.Hide(callback: () => SwitchAddition(false));
    }

    private void SwitchAddition(bool isOn)
    {
        upgradeArrowImage?.Node.IsOn = isOn;
        additionalValueText.Node.IsOn = isOn;
    }
}
