namespace Game;

/// <summary>Whom the joystick steers and the squad follows. Nobody sees it.</summary>
public class PointToFollow : GroundingObject
{
    public bool CanMove { get; set; }
}
