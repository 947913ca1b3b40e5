namespace Content;

public static class EnemyRoads
{
    /// <summary>The slow keep to one side of the road and the fast to the other, so that they pass.</summary>
    public static readonly EnemyGeneralSettings Shipped = new()
    {
        movementOffsetInfos =
        {
            new(0, 0.031f, -0.9f), new(0.031f, 0.035f, -0.45f), new(0.035f, 0.04f, 0), new(0.04f, 0.05f, 0.45f), new(0.05f, float.MaxValue, 0.9f),
        },
    };
}
