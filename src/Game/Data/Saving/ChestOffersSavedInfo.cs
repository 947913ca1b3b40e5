namespace Game;

/// <summary>The chests that a level offers after its waves.</summary>
public sealed class ChestOffersSavedInfo
{
    /// <summary>So many have come and gone.</summary>
    public int count;

    /// <summary>One waits to be opened.</summary>
    public bool isThere;

    /// <summary>The next wave brings one for sure.</summary>
    public bool isDue;
}
