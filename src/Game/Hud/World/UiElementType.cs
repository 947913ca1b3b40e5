namespace Game;

public enum UiElementType
{
    None = 0,
    HealthBar = 1,
    Popup = 2,
}
