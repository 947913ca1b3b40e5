namespace Content;

/// <summary>Faces the player, however its parent turns.</summary>
public sealed class LookAtCamera : Component, ILateStep
{
    /// <summary>Degrees.</summary>
    public Vector3 additionalEulerAngles;

    void ILateStep.LateStep()
    {
        if (Cameras.Main is not { } camera)
            return;
        if (additionalEulerAngles.IsNothing())
            Node.Rotation = camera.Node.Rotation;
        else
            Node.Angles = camera.Node.Angles + additionalEulerAngles;
    }
}
