namespace Game;

/// <summary>Tells grass and water where the squad walks.</summary>
public sealed class GlobalPlayerPositionShaderSetter : Component, ILateStep
{
    void ILateStep.LateStep()
    {
        if (PlayerController.IsInstanceExist)
            Lighting.Walker = PlayerController.Instance.Position;
    }
}
