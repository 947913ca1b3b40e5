namespace Game;

/// <summary>Where to aim so that a shot meets a moving unit.</summary>
public static class PredictPositionCalculator
{
    /// <summary>Metres. Before a unit has gone farther, its road bends or ends, or it no longer hurries.</summary>
    private const float MostLead = 15;

    public static Vector3 GetPredictedUnitPosition(
        Vector3 bulletPosition, BaseUnit unit, FireTowardsInfo fireTowardsInfo, FireTowardsSettings fireTowardsSettings)
    {
        if (unit is not IMovableUnit { IsMoving: true } moving || unit is not IOverclockable { } speed)
            return unit.GetCenterUnitPosition(Vector3.Zero);
        if (fireTowardsSettings.isPredictedCalculation)
        {
            var centre = unit.GetCenterUnitPosition(Vector3.Zero);
            var meeting = GetPredictedUnitPosition(bulletPosition, centre, moving.MoveDirection, speed.Speed, fireTowardsInfo);
            return Vector3.Distance(centre, meeting) < MostLead ? meeting : centre;
        }
        var lead = speed.SpeedCoefficient / fireTowardsSettings.enemySpeedCoefficient * fireTowardsSettings.zOffsetForCoefficient;
        return unit.GetCenterUnitPosition(new Vector3(0, 0, lead));
    }

    /// <summary>On the ground plane; the height stays the unit's own. Who cannot be met is aimed at where he is.</summary>
    public static Vector3 GetPredictedUnitPosition(
        Vector3 bulletPosition, Vector3 unitPosition, Vector3 unitMoveDirection, float unitSpeed, FireTowardsInfo fireTowardsInfo)
    {
        var (dx, dz) = (unitPosition.X - bulletPosition.X, unitPosition.Z - bulletPosition.Z);
        var (vx, vz) = (unitMoveDirection.X * unitSpeed, unitMoveDirection.Z * unitSpeed);
        var distanceSqr = dx * dx + dz * dz;
        var across = dz * vx - dx * vz;
        var along = MathF.Sqrt(distanceSqr * fireTowardsInfo.bulletForceSqr - across * across);

        // The longer way tells the time exactly; along the other one it may be nothing by nothing.
        var seconds = MathF.Abs(dz) >= MathF.Abs(dx)
            ? dz / ((dz * along - dx * across) / distanceSqr - vz)
            : dx / ((dx * along + dz * across) / distanceSqr - vx);
        return float.IsFinite(seconds) && seconds >= 0 ? unitPosition + new Vector3(vx * seconds, 0, vz * seconds) : unitPosition;
    }
}
