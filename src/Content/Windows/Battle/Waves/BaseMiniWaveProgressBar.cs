namespace Content;

/// <summary>A bar that runs after its progress.</summary>
public abstract class BaseMiniWaveProgressBar : Component, IFrameStep
{
    public Image? progressImage;

    /// <summary>Of the whole bar, by the second.</summary>
    public float changeFactorSpeed = 3;

    /// <summary>The progress is shown within a range. Only then may it go back.</summary>
    public bool isCustomStartAndEndFactor;
    public MinMaxValue startEndFillAmount = new(0, 1);

    private float neededFactor, lastMaxNeededFactor = -1;

    /// <summary>What is seen now.</summary>
    public float CurrentFillAmount { get; private set; }

    public void ChangeProgress(float progress, bool isImmediate)
    {
        if (isCustomStartAndEndFactor)
            progress = startEndFillAmount.ValueBetween(progress);
        else if (progress <= lastMaxNeededFactor)
            return;
        else
            lastMaxNeededFactor = progress;
        neededFactor = progress;
        if (isImmediate)
            ChangeFillAmount(progress);
    }

    void IFrameStep.FrameStep()
    {
        if (FloatExtensions.Approximately(CurrentFillAmount, neededFactor))
            return;
        var step = changeFactorSpeed * Clock.FrameSeconds;
        ChangeFillAmount(CurrentFillAmount + Math.Clamp(neededFactor - CurrentFillAmount, -step, step));
    }

    protected virtual void ChangeFillAmount(float fillAmount)
    {
        CurrentFillAmount = fillAmount;
        progressImage?.Fill = fillAmount;
    }
}
