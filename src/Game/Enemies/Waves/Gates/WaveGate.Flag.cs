namespace Game;

/// <summary>The flag comes down in the enemy's colours and goes up in ours.</summary>
public partial class WaveGate
{
    private readonly object flagMoveTweenId = new();

    public required ModelView flagRenderer;
    public Paint allieFlagMaterial;

    /// <summary>The part of the flag that shows whose it is.</summary>
    public int enemyFlagMaterialIndex;
    public required Node flagTransform;

    /// <summary>How low it comes.</summary>
    public float flagYLocalFinishPosition;
    public TweenAnimationInfo flagMoveAnimationInfo = new(), scaleDownFlagAnimationInfo = new(), scaleUpFlagAnimationInfo = new();

    /// <summary>Of a level without an entry: those of <see cref="WeatherType.Default"/>.</summary>
    public Dictionary<WeatherType, EffectGenerateList> captureFlagEffect = [];

    /// <summary>Seconds from the beginning.</summary>
    public float effectDelay;

    private void StartFlagAnimation()
    {
        Bind(flagMoveAnimationInfo, flagTransform.MoveLocalYTo(flagYLocalFinishPosition, flagMoveAnimationInfo.Duration))
            .SetLoops(2, Loop.BackAndForth).OnLoop(this, static gate => gate.PaintFlag()).OnDone(this, static gate => gate.OpenGate());
        var size = flagTransform.LocalScale.X;
        Bind(scaleDownFlagAnimationInfo, flagTransform.ScaleTo(0, scaleDownFlagAnimationInfo.Duration)).OnDone((gate: this, size), static flag =>
        {
            var (gate, info) = (flag.gate, flag.gate.scaleUpFlagAnimationInfo);
            gate.Bind(info, gate.flagTransform.ScaleTo(flag.size, info.Duration));
        });
        Tweens.Delay(effectDelay, this, static gate => gate.PlayCaptureEffects()).SetId(flagMoveTweenId).LinkTo(Node);
    }

    /// <summary>So they can be paused and ended together.</summary>
    private Tween Bind(TweenAnimationInfo info, Tween tween) => info.Setup(tween, Node).SetId(flagMoveTweenId);

    private void PaintFlag() => flagRenderer.Repaint(enemyFlagMaterialIndex, allieFlagMaterial);

    private void PlayCaptureEffects()
    {
        if (!captureFlagEffect.TryGetValue(LevelManager.Weather, out var effects) && !captureFlagEffect.TryGetValue(WeatherType.Default, out effects))
            return;
        foreach (var effect in effects.effectGenerateInfos)
            effect.CreateAndPlayEffect();
    }
}
