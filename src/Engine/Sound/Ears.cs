namespace Engine;

/// <summary>Where the game is heard from: the ground in the middle of the picture.</summary>
internal static class Ears
{
    /// <summary>Metres within which everything is as loud as it was made. Twice as far is half as loud.</summary>
    private const float Near = 12;

    /// <summary>Sounds at the edge of the picture still reach both ears.</summary>
    private const float FarthestSide = 0.6f;

    /// <summary>How much of a sound arrives, from 0 to 1, and from which side, from −1 to 1.</summary>
    public static (float Nearness, float Pan) Hear(Vector3 place)
    {
        if (Cameras.Main is not { } camera)
            return (1, 0);
        var away = place - Middle(camera.Node);
        var side = Vector3.Dot(away, camera.Node.Right);
        return (Near / Math.Max(Near, away.Length()), Math.Clamp(side / Near, -FarthestSide, FarthestSide));
    }

    private static Vector3 Middle(Node camera)
    {
        var (from, forward) = (camera.Position, camera.Forward);
        var looksDown = forward.Y < -0.1f && from.Y > 0;
        return looksDown ? from - forward * (from.Y / forward.Y) : from;
    }
}
