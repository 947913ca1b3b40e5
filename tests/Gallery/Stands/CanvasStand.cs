namespace Gallery;

/// <summary>A piece of the interface in the middle of a plain canvas, as large as it fits there.</summary>
internal static class CanvasStand
{
    private const float Room = 860, MostScale = 6;

    private static readonly PanelStyle wall = new(0x8FA3A8, 0x6F868C, 0x6F868C) { Radius = 0, Depth = 0, Outline = 0, Gloss = 0, Rim = 0, Shadow = 0 };

    /// <summary>Bars and the like have no size of their own.</summary>
    public static IEnumerable<Node> Around(IPicture picture) =>
        Around(new Image(picture) { Rect = picture.Size == Vector2.Zero ? new Rect(Room, Room / 8) : new Rect(Length.Fit, Length.Fit) });

    public static IEnumerable<Node> Around(Node exhibit)
    {
        exhibit.Components.Add(new Enlarged());
        var column = new Node("Column") { Rect = new Rect(View.Column.X, Length.Full), Children = { exhibit } }; // as for all windows
        return [new("Input") { Components = { new Pointers(), new TouchManager() } }, new Canvas { Children = { new Panel(wall), column } }];
    }

    private sealed class Enlarged : Component
    {
        protected override void Start()
        {
            var size = Node.Rect.Size;
            Node.LocalScale = new Vector3(Math.Clamp(Room / MathF.Max(size.X, size.Y), 1, MostScale));
            Get<BaseWindow>()?.Show(new BaseWindowInfo());
        }
    }
}
