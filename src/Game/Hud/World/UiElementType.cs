namespace Game;

/// <summary>Decides where an element hangs, and how far from its place.</summary>
public enum UiElementType
{
    None = 0,
    HealthBar = 1,
    Popup = 2,
}
