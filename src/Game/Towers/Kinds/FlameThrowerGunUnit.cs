namespace Game;

public class FlameThrowerGunUnit : AngledTower
{
    public override void SetBodyRotation(Vector3 direction, bool isInstance)
    {
        if (IsInSector(-direction))
            base.SetBodyRotation(direction, isInstance);
    }
}
