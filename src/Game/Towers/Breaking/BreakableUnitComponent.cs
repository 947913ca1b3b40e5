namespace Game;

/// <summary>Lets a unit fall to pieces.</summary>
public class BreakableUnitComponent : Component
{
    public void Break(int upgradeLevel, Vector3 forceDirection) { }

    public void Hide() { }
}
