namespace Content;

/// <summary>Moves a board aside that would hang out of the picture, as long as the thing below it is in view.</summary>
internal sealed class StaysInPicture(Signboard sign) : Component, ILateStep
{
    void ILateStep.LateStep()
    {
        if (Cameras.Main is not { } camera)
            return;
        var middle = camera.ToCanvas(Node.Position).X;
        var unitsPerMetre = camera.ToCanvas(Node.Position + camera.Node.Right).X - middle;
        var half = sign.Width / 2;
        var wanted = Math.Clamp(middle, half * unitsPerMetre, View.CanvasSize.X - half * unitsPerMetre);
        sign.Hook.LocalPosition = new Vector3(Math.Clamp((wanted - middle) / unitsPerMetre, -half, half), 0, 0);
    }
}
