namespace Game;

/// <summary>Slows enemies and their fire. Everybody who wades through it dries it up.</summary>
public sealed class SwampObstacle : WearingObstacle
{
    /// <summary>What each unit in it costs.</summary>
    public float damageBySecond;

    /// <summary>What is left of an enemy's fire rate and speed.</summary>
    public float fireRateCoefficient = 1, speedValueCoefficient = 1;

    protected override float Work() => enteredUnits.All.Count * damageBySecond * Clock.FrameSeconds;

    protected override void UnitEntered(BaseUnit unit)
    {
        if (unit is Enemy)
            unit.Changes.Give(this, speed: speedValueCoefficient, fireRate: fireRateCoefficient);
    }

    protected override void UnitLeft(BaseUnit unit) => unit.Changes.TakeBack(this);
}
