namespace Game;

/// <summary>When burning ground strikes, and when it is burnt out.</summary>
internal struct FireTimes
{
    private float currentDuration, currentFireDuration;

    public bool IsBurning { get; private set; }

    public void Begin() => this = new FireTimes { IsBurning = true };

    public void End() => IsBurning = false;

    /// <param name="isOver">it has just burnt out</param>
    /// <returns>whether it strikes now</returns>
    public bool Pass(float seconds, float delayBetweenHits, float duration, out bool isOver)
    {
        isOver = false;
        if (!IsBurning)
            return false;
        currentDuration += seconds;
        currentFireDuration += seconds;
        isOver = currentDuration > duration;
        if (currentFireDuration <= delayBetweenHits)
            return false;
        currentFireDuration = 0;
        return true;
    }
}
