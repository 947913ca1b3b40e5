namespace Game;

/// <summary>A build spot that has had a tower.</summary>
public sealed class TowerSavedInfo
{
    /// <summary>Of the tower that stands there, 0 after its loss; and the steps that were ever bought, which go on counting.</summary>
    public int stars, steps;

    /// <summary>That its stars have brought.</summary>
    public int medals;

    /// <summary>The share that the tower has left.</summary>
    public float health = 1;

    /// <summary>Steel already brought for what comes next.</summary>
    public int paid;

    /// <summary>The next step costs a field report, and no steel.</summary>
    public bool isBuiltForAds;
}
