namespace Content;

/// <summary>A health bar that is seen only while its unit is hurt, and is coloured by how much.</summary>
public sealed class UiUnitHealthBar : BaseUiHealthBar, IFrameStep
{
    /// <summary>It comes at the one share of health or below, and goes at the other or above.</summary>
    public float healthFactorForEnable, healthFactorForDisable;
    public FilledImageWithColor healthImage = new(), barShadow = new();

    /// <summary>Stays at the end of the fill.</summary>
    public Image? healthEndImage;
    public Image? barLight;
    public bool isNeedChangeColor;
    public float healthFactorToEndColor;
    public required BaseAnimation showHideAnimation;

    private float currentHealthFactor;
    private bool isShown;

    /// <summary>The unit is well again, and the bar is gone.</summary>
    public event Action? OnHide;

    public float HealthFactorForEnable => healthFactorForEnable;

    public void Show()
    {
        if (isShown)
            return;
        isShown = true;
        showHideAnimation.Show();
    }

    /// <summary>One that is hidden already calls nobody.</summary>
    public void Hide(Action? callback)
    {
        if (!isShown)
            return;
        isShown = false;
        showHideAnimation.Hide(callback: callback);
    }

    void IFrameStep.FrameStep()
    {
        if (!connectedUnit.Exists() || !connectedUnit.IsAlive)
        {
            if (isShown)
                Hide(Node.Destroy);
            return;
        }
        var factor = connectedUnit.CurrentHealthFactor;
        if (!FloatExtensions.Approximately(factor, currentHealthFactor))
        {
            currentHealthFactor = factor;
            healthImage.ChangeFillAmount(factor, Fill);
        }
        barShadow.image.Fill = healthImage.image.Fill;
        barLight?.Fill = healthImage.image.Fill;
        if (isNeedChangeColor)
            ChangeColour();
        if (currentHealthFactor <= healthFactorForEnable)
            Show();
        if (isShown && currentHealthFactor >= healthFactorForDisable)
            Hide(() => OnHide?.Invoke());
    }

    protected override void Start() => showHideAnimation.Hide(isImmediately: true);

    protected override void Destroyed()
    {
        healthImage.KillTween();
        barShadow.KillTween();
    }

    private void Fill(float fill)
    {
        healthImage.image.Fill = fill;
        if (healthEndImage?.Rect is { } end)
            end.X = healthImage.image.Rect.Size.X * fill - end.Size.X / 2;
    }

    private void ChangeColour()
    {
        var range = healthFactorForEnable - healthFactorToEndColor;
        var factor = range == 0 ? 0 : (currentHealthFactor - healthFactorToEndColor) / range;
        healthImage.ChangeColor(factor);
        barShadow.ChangeColor(factor);
    }
}
