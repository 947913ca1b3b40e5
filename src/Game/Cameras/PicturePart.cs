namespace Game;

/// <summary>A part of the picture that somebody shall fill: shares of its half width and half height, from its middle.</summary>
public readonly record struct PicturePart(float Left, float Right, float Bottom, float Top)
{
    public static readonly PicturePart Whole = new(-1, 1, -1, 1);

    public Vector2 Middle => new((Left + Right) / 2, (Bottom + Top) / 2);

    /// <summary>Where a camera must stand that is not to be turned, so that all these points fill this part of its picture.</summary>
    /// <param name="margin">metres that each point needs on its left and right</param>
    /// <param name="nearest">metres to the nearest one, at least</param>
    public Vector3 FindPlace(VirtualCamera camera, float aspect, IEnumerable<Vector3> points, float margin, float nearest)
    {
        var (node, high) = (camera.Node, MathF.Tan(float.DegreesToRadians(camera.Lens / 2)));
        var wide = high * aspect;
        var (right, up) = (float.MinValue, float.MinValue); // how far it must go at least, as long as it does not step back
        var (left, down) = (float.MaxValue, float.MaxValue); // and at most
        var back = float.MinValue;
        foreach (var point in points)
        {
            var way = point - node.Position;
            var (x, y, z) = (Vector3.Dot(way, node.Right), Vector3.Dot(way, node.Up), Vector3.Dot(way, node.Forward));
            right = MathF.Max(right, x + margin - Right * wide * z);
            left = MathF.Min(left, x - margin - Left * wide * z);
            up = MathF.Max(up, y - Top * high * z);
            down = MathF.Min(down, y - Bottom * high * z);
            back = MathF.Max(back, nearest - z);
        }
        back = MathF.Max(back, MathF.Max((right - left) / ((Right - Left) * wide), (up - down) / ((Top - Bottom) * high)));
        return node.Position - node.Forward * back
            + node.Right * ((right + left) / 2 - Middle.X * wide * back) + node.Up * ((up + down) / 2 - Middle.Y * high * back);
    }
}
