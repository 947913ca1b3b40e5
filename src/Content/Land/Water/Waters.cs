namespace Content;

/// <summary>What all water of a land does to those who fall in.</summary>
public static class Waters
{
    /// <summary>Metres: whoever stands on the shore must not touch it, nor on ice.</summary>
    private const float Top = -0.45f, Depth = 2.5f;

    /// <summary>Metres by which a floating body's own weight pulls it below the line at which it would float.</summary>
    private const float Buoyancy = 0.2f;

    /// <summary>Metres: what falls passes there, and what floats does not.</summary>
    private const float AboveWaves = 0.28f;

    public static Node Build(Vector2 from, Vector2 to)
    {
        var (middle, size) = ((from + to) / 2, to - from);
        var surface = new TriggerEventsTracker();
        var volume = new TriggerEventsTracker();
        var level = new Node("Surface")
        {
            Layer = Layer.Water, LocalPosition = new Vector3(0, Terrain.WaterLevel, 0),
            Components = { new BoxCollider(size.X, 0.03f, size.Y) { IsTrigger = true, Centre = new Vector3(0, AboveWaves, 0) }, surface },
        };
        var line = new Node("Line") { LocalPosition = new Vector3(0, Terrain.WaterLevel + Buoyancy, 0) };
        var lake = new Game.Lake
        {
            effectTrigger = surface, waterCommonTriggerHandler = volume, lakePlanePoint = line,
            characterInWaterEffectPrefab = WaterEffects.Splash, otherInWaterEffectPrefab = WaterEffects.Drop,
            pushForce = 0.15f, waveByY = new MinMaxValue(-0.1f, 0.1f), changeForceAnimationInfo = new TweenAnimationInfo(1.5f, 0) { ease = Ease.InOutSine },
            liquidDrag = 0.1f, liquidAngularDrag = 1.02f, defaultBodyToWaterContactInfo = { addToHideDelay = 2, deathForceMultiply = -1.6f },
        };
        lake.OnResourceSaved += FloatingCoin.LeaveFor;
        return new Node("Water")
        {
            LocalPosition = new Vector3(middle.X, 0, middle.Y), Components = { lake, new ShaderUnitTimeSetter() },
            Children =
            {
                level, line,
                new Node("Volume")
                {
                    Layer = Layer.Water, LocalPosition = new Vector3(0, Top - Depth / 2, 0),
                    Components = { new BoxCollider(size.X, Depth, size.Y) { IsTrigger = true }, volume },
                },
            },
        };
    }
}
