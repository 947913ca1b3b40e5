namespace Content;

/// <summary>Lets an arrow circle the middle of its node and point away from there.</summary>
public sealed class BasePointer : Piece
{
    public required Node arrowTransform;

    /// <param name="newAngle">degrees, to the left from pointing right</param>
    public void RotatePointer(float newAngle)
    {
        var angles = arrowTransform.LocalAngles;
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(newAngle - angles.Z));
        var place = arrowTransform.LocalPosition;
        arrowTransform.LocalPosition = place with { X = cosine * place.X - sine * place.Y, Y = sine * place.X + cosine * place.Y };
        arrowTransform.LocalAngles = angles with { Z = newAngle };
    }
}
