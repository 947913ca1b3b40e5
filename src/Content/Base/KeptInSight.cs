namespace Content;

/// <summary>Keeps a sign whole on the screen when the place over which it hangs is at its edge. It lies on the sign's hook.</summary>
/// <param name="size">of the sign, in canvas units</param>
internal sealed class KeptInSight(Vector2 size) : Component, ILateStep
{
    /// <summary>Of the screen's width and height, left free beside the sign.</summary>
    private const float Margin = 0.02f;

    void ILateStep.LateStep()
    {
        var place = Node.Parent!.Position;
        if (Cameras.Main is not { } camera || camera.ToView(place) is not { Z: > 0 } seen)
            return;
        var metre = camera.ToView(place + camera.Node.Right + camera.Node.Up) - seen;
        var half = size / 2 * Node.LocalScale.X;
        Node.LocalPosition = new Vector3(Aside(seen.X, metre.X, half.X), Aside(seen.Y, metre.Y, half.Y), 0);
    }

    /// <summary>Metres: by its own size at most, so that it leaves the screen with its place.</summary>
    private static float Aside(float seen, float metre, float half)
    {
        var least = MathF.Min(half * metre + Margin, 0.5f);
        return Math.Clamp((Math.Clamp(seen, least, 1 - least) - seen) / metre, -2 * half, 2 * half);
    }
}
