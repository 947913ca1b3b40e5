namespace Game;

/// <summary>Counts how often the frame rate falls too low during a level.</summary>
public sealed class FpsDropCounter : Singleton<FpsDropCounter>, IFrameStep
{
    public int minFps = 15;

    private float deltaTime;
    private float currentFps;
    private bool isFpsBelowTarget;
    private bool canCount;

    public void StartCounting() => canCount = true;
    public void StopCounting() => canCount = false;

    void IFrameStep.FrameStep()
    {
        if (!canCount)
            return;
        deltaTime += (Clock.TrueFrameSeconds - deltaTime) * 0.1f;
        currentFps = 1 / deltaTime;
        if (isFpsBelowTarget)
        {
            isFpsBelowTarget = currentFps <= minFps;
        }
        else if (currentFps < minFps)
        {
            isFpsBelowTarget = true;
            SaveManager.LevelFpsDropsCount++;
        }
    }
}
