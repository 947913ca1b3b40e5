namespace Game;

/// <summary>A tank that runs dry at an even rate.</summary>
public sealed class FuelController : Component, IFrameStep
{
    public float capacity;

    /// <summary>In a second.</summary>
    public float wasteSpeed;
    public FuelView? fuelView;

    private float currentFuelLevel;
    private bool canWaste, isFuelEnd;

    /// <summary>Once for each filling.</summary>
    public event Action? OnFuelEnd;

    public void SetCanWaste(bool isOn) => canWaste = isOn;

    public void Refill() => (currentFuelLevel, isFuelEnd) = (capacity, false);

    public void ShowView() => fuelView?.Show();

    public void HideView() => fuelView?.Hide();

    protected override void Wake() => Refill();

    void IFrameStep.FrameStep()
    {
        if (!canWaste)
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
