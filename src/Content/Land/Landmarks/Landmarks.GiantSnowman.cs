namespace Content;

public static partial class Landmarks
{
    /// <summary>Three times as high as any soldier.</summary>
    public static readonly Template<Node> GiantSnowman = new("Landmarks/GiantSnowman", static () =>
    {
        var node = SeasonalProps.Snowman.Build();
        node.LocalScale = new Vector3(3.1f);
        node.Layer = Layer.Obstacle;
        return new Node("GiantSnowman") { Children = { node } };
    });
}
