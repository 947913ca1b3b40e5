namespace Game;

/// <param name="endSpeedCoefficient">belongs to the next entry</param>
/// <param name="xOffset">metres to the side</param>
public readonly record struct MovementOffsetInfo(float startSpeedCoefficient, float endSpeedCoefficient, float xOffset);
