namespace Game;

public class HowitzerCannonUnit : AngledTower
{
    /// <summary>Its barrel lies along the +z of what turns it.</summary>
    private new const float BODY_ROTATION_ANGLE = 180;

    public override void Initialize()
    {
        base.Initialize();
        BodyRotationAngle = BODY_ROTATION_ANGLE;
    }
}
