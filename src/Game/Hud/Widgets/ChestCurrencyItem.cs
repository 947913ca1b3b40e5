using System.Globalization;

namespace Game;

/// <summary>An amount with the picture of its currency.</summary>
public class ChestCurrencyItem : Component
{
    public required Image image;
    public required Label text;

    /// <summary>Plays when the amount changes.</summary>
    public BaseAnimation? scaleAnimation;
    public TweenAnimationInfo changeTextAnimationInfo = new() { duration = 0.4f };

    private int currentCurrencyValue;

    /// <param name="size">of the letters; 0 leaves them</param>
    public virtual void Initialize(CurrencyValue currencyValue, float size)
    {
        currentCurrencyValue = currencyValue.currencyValue;
        image.IsOn = true;
        image.Picture = CommonObjectsData.GetCurrencyData(currencyValue.currencyType).mainIcon;
        if (size > 0)
            text.LetterSize = size;
        Show(currentCurrencyValue);
    }

    /// <summary>Counts to another amount.</summary>
    public void ChangeText(int newValue)
    {
        var begin = currentCurrencyValue;
        currentCurrencyValue = newValue;
        changeTextAnimationInfo.Setup(
            Tweens.Value(0f, 1f, changeTextAnimationInfo.Duration, factor => Show((int)(begin + Math.Clamp(factor, 0, 1) * (newValue - begin)))),
            Node).OnDone(() => Show(newValue));
        scaleAnimation?.Show();
    }

    private void Show(int value) => text.Text = value.ToString(CultureInfo.InvariantCulture);
}
