namespace Game;

/// <summary>Waves, and what they carry.</summary>
public sealed partial class Lake
{
    private const float NoOffset = -1;

    /// <summary>Metres a second: what comes slower makes no splash.</summary>
    private const float SlowestSplash = 1;

    /// <summary>A body that turns no more needs no more drag.</summary>
    private const float MostAngularDrag = 20;

    /// <summary>Share of a free fall with which the water pushes up.</summary>
    public float pushForce;

    /// <summary>Metres by which waves lower a body.</summary>
    public MinMaxValue waveByY = new();

    /// <summary>Of one swing of the waves.</summary>
    public TweenAnimationInfo changeForceAnimationInfo = new();

    /// <summary>Share of the speed along the surface that is lost in a step, and the factor by which the drag of turning grows.</summary>
    public float liquidDrag, liquidAngularDrag = 1;

    private readonly List<WaterUnitInfo> waterUnitInfos = [];
    private readonly Dictionary<Body, WaterUnitInfo> rigidbodyToWaterUnitInfos = [];
    private float currentWaveYOffset;

    public int FloatingCount => waterUnitInfos.Count;

    public void RemoveWaterUnit(WaterUnitInfo info)
    {
        waterUnitInfos.Remove(info);
        rigidbodyToWaterUnitInfos.Remove(info.rigidbody);
        if (!info.rigidbody.Exists())
            return;
        info.rigidbody.SpinDrag = info.startAngularDrag;
        if (disableGravityOnExit.Remove(info.rigidbody))
            info.rigidbody.HasGravity = false;
    }

    void IPhysicsStep.PhysicsStep()
    {
        GiveUnclaimed();
        ForgetWhoLivesAgain();
        var surface = lakePlanePoint.Position.Y;
        var lift = -pushForce * Physics.Gravity.Y;
        for (var i = waterUnitInfos.Count - 1; i >= 0; i--)
        {
            var info = waterUnitInfos[i];
            var body = info.rigidbody;
            if (!body.Exists() || info.character is null && (!body.Node.IsActive || body.IsKinematic))
            {
                RemoveWaterUnit(info);
                continue;
            }
            if (info.character is { IsRagdollEnabled: false } limp)
                limp.TryEnableRagdoll(false);
            var depth = surface - info.currentWaveYShake - info.bodyHeaviness - body.Position.Y;
            if (depth < 0)
                continue;
            var velocity = body.Velocity;
            body.Velocity = new Vector3(velocity.X * (1 - liquidDrag), MathF.Min(depth, 1) * lift, velocity.Z * (1 - liquidDrag));
            body.SpinDrag = MathF.Min(body.SpinDrag * liquidAngularDrag, MostAngularDrag);
        }
    }

    private void StartWaves()
    {
        currentWaveYOffset = waveByY.minValue;
        var swing = Tweens.Value(this, waveByY.minValue, waveByY.maxValue, changeForceAnimationInfo.Duration, static (lake, height) => lake.Swing(height));
        changeForceAnimationInfo.Setup(swing, Node).SetLoops(Tweens.Endless, Loop.BackAndForth).SetClock(TweenClock.Physics);
    }

    private void Swing(float height)
    {
        var amount = MathF.Abs(height - currentWaveYOffset);
        currentWaveYOffset = height;
        foreach (var info in waterUnitInfos)
            info.Shake(amount, waveByY);
    }

    /// <param name="offset">of the waves; below 0 any</param>
    private bool TryFloat(Body body, BaseCharacter? character, float offset)
    {
        if (rigidbodyToWaterUnitInfos.ContainsKey(body))
            return false;
        var info = new WaterUnitInfo
        {
            rigidbody = body, character = character, startAngularDrag = body.SpinDrag, currentWaveYShake = offset < 0 ? waveByY.RandomValue() : offset,
            bodyHeaviness = character?.GetUnitComponent<LakeUnitComponent>()?.heavyFactor ?? 0,
        };
        rigidbodyToWaterUnitInfos.Add(body, info);
        waterUnitInfos.Add(info);
        return true;
    }
}
