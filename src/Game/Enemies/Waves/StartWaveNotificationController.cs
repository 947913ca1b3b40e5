namespace Game;

/// <summary>Tints the roads on which a wave will come, and lets them pulse.</summary>
public sealed class StartWaveNotificationController : Component
{
    /// <summary>The pulse goes from the first to the second.</summary>
    public Colour modifiedRoadColor, modifiedRoadSaturatedColor;
    public TweenAnimationInfo changeColorToModifiedAnimationInfo = new(), changeColorToNormalAnimationInfo = new();

    /// <summary>Only its duration counts: of half a pulse.</summary>
    public TweenAnimationInfo blinkAnimationInfo = new();

    /// <summary>Black: taken from the first road.</summary>
    public Colour roadDefaultColor = new(0, 0, 0);

    private readonly List<ModelView> modifiedRoadMeshes = [];

    public void EnableRoadNotification(List<ModelView> roadMeshes)
    {
        if (roadMeshes.Count == 0)
            return;
        if (roadDefaultColor == new Colour(0, 0, 0))
            roadDefaultColor = roadMeshes[0].Look.Tint;
        modifiedRoadMeshes.Clear();
        foreach (var road in roadMeshes)
        {
            modifiedRoadMeshes.Add(road);
            Tint(road, modifiedRoadColor, changeColorToModifiedAnimationInfo).OnDone((this, road), static tinted => tinted.Item1.BlinkRoad(tinted.road));
        }
    }

    public void DisableRoadNotification()
    {
        foreach (var road in modifiedRoadMeshes)
            Tint(road, roadDefaultColor, changeColorToNormalAnimationInfo);
        modifiedRoadMeshes.Clear();
    }

    private void BlinkRoad(ModelView roadMesh)
    {
        var half = blinkAnimationInfo.Duration;
        changeColorToModifiedAnimationInfo.Setup(TintTo(roadMesh, modifiedRoadSaturatedColor, half), Node).SetLoops(Tweens.Endless, Loop.BackAndForth);
    }

    /// <summary>In place of whatever tints the road now.</summary>
    private Tween Tint(ModelView road, Colour colour, TweenAnimationInfo info)
    {
        Tweens.Kill(road);
        return info.Setup(TintTo(road, colour, info.Duration), Node);
    }

    private static Tween TintTo(ModelView road, Colour colour, float seconds) =>
        Tweens.To(road, static road => road.Look.Tint, static (road, tint) => road.Look.Tint = tint, colour, seconds);
}
