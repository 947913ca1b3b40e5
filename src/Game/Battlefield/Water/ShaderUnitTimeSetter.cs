namespace Game;

/// <summary>Moves the waves of all water by the game's own time, so that they stand still with it.</summary>
public sealed class ShaderUnitTimeSetter : Component, IFrameStep, ILateStep
{
    private float currentTime;

    void IFrameStep.FrameStep() => currentTime += Clock.FrameSeconds;

    void ILateStep.LateStep() => Lighting.WaterSeconds = currentTime;

    protected override void Destroyed() => Lighting.WaterSeconds = null;
}
