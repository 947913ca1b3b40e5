namespace Gallery;

/// <summary>A piece of the interface in the middle of a plain canvas.</summary>
internal static class CanvasStand
{
    private static readonly PanelStyle wall = new(0x8FA3A8, 0x6F868C, 0x6F868C) { Radius = 0, Depth = 0, Outline = 0, Gloss = 0, Rim = 0, Shadow = 0 };

    public static IEnumerable<Node> Around(Node exhibit) => [new Canvas { Children = { new Panel(wall), exhibit } }];
}
