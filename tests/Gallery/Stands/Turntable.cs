namespace Gallery;

/// <summary>Takes its node, which carries a camera, round the exhibit, or as a finger drags it; the wheel comes closer.</summary>
internal sealed class Turntable(Node exhibit, float radius = 0) : Component, ILateStep
{
    private const float DegreesPerSecond = 25, DegreesPerUnit = 0.3f, Pitch = 18, SmallestRadius = 0.3f;

    private float yaw = 205, pitch = Pitch, closeness = 1;
    private Vector3 centre = new(0, radius / 2, 0);
    private Vector2 last;

    void ILateStep.LateStep()
    {
        if (radius == 0)
            Measure();
        Steer();
        var camera = Node.Need<Camera>();
        var halfWidth = MathF.Atan(MathF.Tan(float.DegreesToRadians(camera.Lens / 2)) * camera.Aspect);
        Node.Angles = new Vector3(pitch, yaw, 0);
        Node.Position = exhibit.Position + centre - Node.Forward * (radius / closeness / MathF.Sin(halfWidth));
    }

    private void Steer()
    {
        closeness = Math.Clamp(closeness * MathF.Pow(1.1f, Touches.Wheel.Y), 0.3f, 6);
        if (Touches.All.Count == 0)
        {
            yaw += DegreesPerSecond * Clock.RealFrameSeconds;
            return;
        }
        var way = Touches.All[0].Position - last;
        last = Touches.All[0].Position;
        if (Touches.All[0].IsNew)
            return;
        yaw += way.X * DegreesPerUnit;
        pitch = Math.Clamp(pitch - way.Y * DegreesPerUnit, -10, 89);
    }

    /// <summary>All models of the exhibit as they stand now.</summary>
    private void Measure()
    {
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var view in exhibit.GetAllBelow<ModelView>())
        {
            var bounds = view.Model.Bounds;
            for (var corner = 0; corner < 8; corner++)
            {
                var point = view.Node.ToWorldPoint(new Vector3(
                    (corner & 1) == 0 ? bounds.Low.X : bounds.High.X,
                    (corner & 2) == 0 ? bounds.Low.Y : bounds.High.Y,
                    (corner & 4) == 0 ? bounds.Low.Z : bounds.High.Z));
                low = Vector3.Min(low, point);
                high = Vector3.Max(high, point);
            }
        }
        radius = MathF.Max(SmallestRadius, Vector3.Distance(low, high) / 2);
        centre = (low + high) / 2 - exhibit.Position;
    }
}
