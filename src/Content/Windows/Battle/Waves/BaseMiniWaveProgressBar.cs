namespace Content;

/// <summary>A bar that runs after its progress.</summary>
public abstract class BaseMiniWaveProgressBar : Piece, IFrameStep
{
    /// <summary>Of the whole bar, by the second.</summary>
    private const float ChangeFactorSpeed = 3;

    private readonly Image progressImage;
    private float neededFactor;

    protected BaseMiniWaveProgressBar(TrackPiece fill)
    {
        Rect = new Rect();
        progressImage = new Image(fill);
        Children.Add(progressImage);
    }

    /// <summary>What is seen now.</summary>
    public float CurrentFillAmount { get; private set; }

    /// <summary>It never goes back.</summary>
    public void ChangeProgress(float progress, bool isImmediate)
    {
        neededFactor = MathF.Max(neededFactor, progress);
        if (isImmediate)
            ChangeFillAmount(neededFactor);
    }

    void IFrameStep.FrameStep()
    {
        if (FloatExtensions.Approximately(CurrentFillAmount, neededFactor))
            return;
        var step = ChangeFactorSpeed * Clock.FrameSeconds;
        ChangeFillAmount(CurrentFillAmount + Math.Clamp(neededFactor - CurrentFillAmount, -step, step));
    }

    protected virtual void ChangeFillAmount(float fillAmount)
    {
        CurrentFillAmount = fillAmount;
        progressImage.Fill = fillAmount;
    }
}
