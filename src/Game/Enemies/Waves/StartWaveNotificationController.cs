namespace Game;

/// <summary>Tints the roads on which a wave will come, and lets them pulse. What lies on them may be seen only then.</summary>
public sealed class StartWaveNotificationController : Component
{
    private static readonly Colour unknown = new(0, 0, 0);

    /// <summary>The pulse goes from the first to the second.</summary>
    public Colour modifiedRoadColor, modifiedRoadSaturatedColor;
    public TweenAnimationInfo changeColorToModifiedAnimationInfo = new(), changeColorToNormalAnimationInfo = new();

    /// <summary>Only its duration counts: of half a pulse.</summary>
    public TweenAnimationInfo blinkAnimationInfo = new();

    /// <summary>Black: taken from the first road.</summary>
    public Colour roadDefaultColor = unknown;

    private readonly List<ModelView> modifiedRoadMeshes = [];

    public void EnableRoadNotification(List<ModelView> roadMeshes)
    {
        if (roadDefaultColor == unknown && roadMeshes.Count > 0)
            roadDefaultColor = GetColour(roadMeshes[0]);
        modifiedRoadMeshes.Clear();
        foreach (var road in roadMeshes)
        {
            modifiedRoadMeshes.Add(road);
            Tint(road, modifiedRoadColor, changeColorToModifiedAnimationInfo)
                .OnDone((Controller: this, Road: road), static tinted => tinted.Controller.BlinkRoad(tinted.Road));
        }
    }

    public void DisableRoadNotification()
    {
        foreach (var road in modifiedRoadMeshes)
            Tint(road, roadDefaultColor, changeColorToNormalAnimationInfo);
        modifiedRoadMeshes.Clear();
    }

    private void BlinkRoad(ModelView roadMesh) =>
        changeColorToModifiedAnimationInfo.Setup(TintTo(roadMesh, modifiedRoadSaturatedColor, blinkAnimationInfo.Duration), Node)
            .SetLoops(Tweens.Endless, Loop.BackAndForth);

    /// <summary>In place of whatever tints the road now.</summary>
    private Tween Tint(ModelView road, Colour colour, TweenAnimationInfo info)
    {
        Tweens.Kill(road);
        return info.Setup(TintTo(road, colour, info.Duration), Node);
    }

    private static Tween TintTo(ModelView road, Colour colour, float seconds) => Tweens.To(road, GetColour, SetColour, colour, seconds);

    private static Colour GetColour(ModelView road) => road.Look.Tint with { Alpha = road.Look.Alpha };

    private static void SetColour(ModelView road, Colour colour) => (road.Look.Tint, road.Look.Alpha) = (colour with { Alpha = 1 }, colour.Alpha);
}
