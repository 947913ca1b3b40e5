namespace Engine;

/// <summary>Hears of touches that were lifted where they began, without a drag.</summary>
public interface IClicked
{
    /// <summary>For those whose second click would take back the first, or cost as much again.</summary>
    bool TakesDoubleClickAsOne => false;

    void Clicked(Touch touch);
}
