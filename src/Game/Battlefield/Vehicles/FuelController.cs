namespace Game;

/// <summary>
/// A tank that runs dry at an even rate, from the first enemies on that its riders meet: who gets in before a wave has the whole ride for it.
/// </summary>
public sealed class FuelController : Component, IFrameStep
{
    public float capacity;

    /// <summary>In a second.</summary>
    public float wasteSpeed;
    public FuelView? fuelView;

    private float currentFuelLevel;
    private bool canWaste, isFuelEnd, hasMetEnemies;

    /// <summary>Once for each filling.</summary>
    public event Action? OnFuelEnd;

    public void SetCanWaste(bool isOn) => canWaste = isOn;

    public void Refill() => (currentFuelLevel, isFuelEnd, hasMetEnemies) = (capacity, false, false);

    public void ShowView() => fuelView?.Show();

    public void HideView() => fuelView?.Hide();

    protected override void Wake() => Refill();

    void IFrameStep.FrameStep()
    {
        hasMetEnemies |= canWaste && !LevelManager.IsWaveAwaited;
        if (!canWaste || !hasMetEnemies)
            return;
        currentFuelLevel -= wasteSpeed * Clock.FrameSeconds;
        fuelView?.UpdateView(currentFuelLevel / capacity);
        if (currentFuelLevel > 0 || isFuelEnd)
            return;
        isFuelEnd = true;
        HideView();
        OnFuelEnd?.Invoke();
    }
}
