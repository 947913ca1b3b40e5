namespace Content;

/// <summary>Moves a board aside that would hang out of the picture, as long as the thing below it is in view.</summary>
internal sealed class StaysInPicture(Signboard sign) : Component, ILateStep
{
    void ILateStep.LateStep()
    {
        if (Cameras.Main is not { } camera)
            return;
        var (middle, most) = (camera.ToCanvas(Node.Position).X, sign.Width / 2);
        var unitsPerMetre = camera.ToCanvas(Node.Position + camera.Node.Right).X - middle;
        var half = MathF.Min(most * unitsPerMetre, View.CanvasSize.X / 2); // close up, nothing larger fits
        var aside = (Math.Clamp(middle, half, View.CanvasSize.X - half) - middle) / unitsPerMetre;
        sign.Hook.LocalPosition = new Vector3(Math.Clamp(aside, -most, most), 0, 0);
    }
}
