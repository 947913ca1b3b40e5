namespace Game;

/// <summary>The axes that a joystick may use.</summary>
public enum AxisOptions
{
    Both = 0,
    Horizontal = 1,
    Vertical = 2,
}
