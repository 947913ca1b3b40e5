namespace Game;

/// <summary>
/// Draws on the ground where a tower can shoot. When a star widens that, a second area grows ahead into the new part, and then the own one fills it.
/// </summary>
public sealed class AttackArea : Component
{
    private static readonly SectorValue
        angle = new(static area => area.HalfAngle, static (area, degrees) => area.HalfAngle = degrees),
        minAngle = new(static area => area.LeastHalfAngle, static (area, degrees) => area.LeastHalfAngle = degrees),
        radius = new(static area => area.Radius, static (area, metres) => area.Radius = metres),
        minRadius = new(static area => area.LeastRadius, static (area, metres) => area.LeastRadius = metres),
        blurRadius = new(static area => area.Blur, static (area, metres) => area.Blur = metres);

    public required GroundSector fireAreaRenderer;

    /// <summary>Seen only during a change.</summary>
    public required GroundSector additionalAnimatedFireAreaRenderer;

    /// <summary>A weather that is missing leaves the authored colour.</summary>
    public Dictionary<WeatherType, Colour> materialsByWeather = [], animatedMaterialColorByWeather = [];

    /// <summary>How the second area grows, and how the own one follows.</summary>
    public TweenAnimationInfo showAnimatedFireAreaInfo = new(), changeZoneAnimationInfo = new();

    private Tween changeZoneTween;

    /// <summary>Where the change leads. What one change has cut off, the next one brings to its end.</summary>
    private float endAngle, endRadius, endMinRadius, endBlurRadius;

    private static ShowInfo ShowInfo => CommonLevelSettings.Instance.UpgradedUnitShowInfo;

    /// <param name="newDeactivateAngle">degrees to either side</param>
    public void ChangeAngle(float newDeactivateAngle, bool isImmediate)
    {
        endAngle = newDeactivateAngle;
        if (isImmediate)
        {
            fireAreaRenderer.HalfAngle = endAngle;
            return;
        }
        var ahead = ShowAhead();
        ahead.LeastHalfAngle = ahead.HalfAngle;
        Fill(Tweens.Sequence().Append(Change(ahead, angle, endAngle, showAnimatedFireAreaInfo)), minAngle, endAngle);
    }

    /// <summary>The soft edge keeps its share of the radius.</summary>
    public void ChangeRadius(float newRadius, float newMinRadius, bool isImmediate)
    {
        endRadius = newRadius;
        endMinRadius = newMinRadius;
        endBlurRadius = fireAreaRenderer.Blur / fireAreaRenderer.Radius * newRadius;
        if (isImmediate)
        {
            fireAreaRenderer.Radius = endRadius;
            fireAreaRenderer.LeastRadius = endMinRadius;
            fireAreaRenderer.Blur = endBlurRadius;
            return;
        }
        var ahead = ShowAhead();
        ahead.LeastRadius = ahead.Radius;
        var growth = Tweens.Sequence().Append(Change(ahead, radius, endRadius, showAnimatedFireAreaInfo))
            .Join(Change(ahead, blurRadius, endBlurRadius, showAnimatedFireAreaInfo));
        Fill(growth, minRadius, endRadius);
    }

    public void BounceAttackArea()
    {
        var info = ShowInfo.bounceAnimationInfo;
        Tweens.Value(this, 0f, 1f, info.Duration, static (area, share) =>
            area.SetScale(1 + ShowInfo.bounceAnimationInfo.Curve.At(share) * ShowInfo.bounceAdditionalScale)).SetDelay(info.Delay).LinkTo(Node);
    }

    /// <summary>It grows out of nothing.</summary>
    public void ShowAttackArea()
    {
        SetScale(0);
        var info = ShowInfo.showAreaAnimationInfo;
        info.Setup(Tweens.Value(this, 0f, 1f, info.Duration, static (area, scale) => area.SetScale(scale)), Node);
    }

    /// <summary>Seen through whatever stands on it.</summary>
    public void EnableStencil() => fireAreaRenderer.IsOverAll = additionalAnimatedFireAreaRenderer.IsOverAll = true;

    public void DisableStencil() => fireAreaRenderer.IsOverAll = additionalAnimatedFireAreaRenderer.IsOverAll = false;

    protected override void Wake()
    {
        var weather = LevelManager.Weather;
        if (materialsByWeather.TryGetValue(weather, out var colour))
            fireAreaRenderer.Colour = colour;
        if (animatedMaterialColorByWeather.TryGetValue(weather, out colour))
            additionalAnimatedFireAreaRenderer.Colour = colour;
        additionalAnimatedFireAreaRenderer.IsOn = false;
    }

    /// <summary>Exactly over the own area.</summary>
    private GroundSector ShowAhead()
    {
        changeZoneTween.Kill();
        var (own, ahead) = (fireAreaRenderer, additionalAnimatedFireAreaRenderer);
        ahead.HalfAngle = own.HalfAngle;
        ahead.LeastHalfAngle = 0;
        ahead.Radius = own.Radius;
        ahead.LeastRadius = own.LeastRadius;
        ahead.Blur = own.Blur;
        ahead.IsOn = true;
        return ahead;
    }

    /// <summary>The own area comes after, and pushes the inner edge of the other one out.</summary>
    private void Fill(Sequence growth, SectorValue innerEdge, float end) => changeZoneTween = growth
        .Append(Change(additionalAnimatedFireAreaRenderer, innerEdge, end, changeZoneAnimationInfo))
        .Join(Change(fireAreaRenderer, angle, endAngle, changeZoneAnimationInfo))
        .Join(Change(fireAreaRenderer, radius, endRadius, changeZoneAnimationInfo))
        .Join(Change(fireAreaRenderer, minRadius, endMinRadius, changeZoneAnimationInfo))
        .Join(Change(fireAreaRenderer, blurRadius, endBlurRadius, changeZoneAnimationInfo))
        .OnDone(additionalAnimatedFireAreaRenderer, static ahead => ahead.IsOn = false).LinkTo(Node);

    private Tween Change(GroundSector area, SectorValue value, float end, TweenAnimationInfo info) =>
        info.Setup(Tweens.To(area, value.Get, value.Set, end, info.Duration), Node);

    private void SetScale(float scale) => fireAreaRenderer.Scale = additionalAnimatedFireAreaRenderer.Scale = scale;

    private readonly record struct SectorValue(Func<GroundSector, float> Get, Action<GroundSector, float> Set);
}
