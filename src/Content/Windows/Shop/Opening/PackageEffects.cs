namespace Content;

/// <summary>Light that breaks out of packages, and round what comes out of them. Lengths as in the world: see <see cref="ParticleLayer"/>.</summary>
internal static class PackageEffects
{
    /// <summary>Seconds from the tap until the package gives way.</summary>
    private const float BurstAfter = 0.6f;

    /// <summary>Stands at the package's mouth.</summary>
    public static readonly Template<EffectHandler> Burst = Effect.Of("LightOutOfPackage",
        new ParticleRecipe
        {
            Picture = Engine.Puff.Glow, Burst = 1, Delay = BurstAfter, UsesRealTime = true, Life = 0.7f, Size = 6, Sizes = [0.3f, 1, 1.2f],
            Colours = [0xFFF3B8], Alphas = [1, 0.6f, 0],
        },
        new ParticleRecipe
        {
            Picture = Engine.Puff.Sparkle, Burst = 46, Delay = BurstAfter, UsesRealTime = true, Shape = ParticleShape.Fountain, Radius = 1.2f, Angle = 42,
            Speed = (5, 15), Drag = 1.6f, Gravity = 7, Life = (0.8f, 1.7f), Size = (0.14f, 0.4f), Sizes = [0.4f, 1, 0], Spin = (-90, 90),
            Kinds = [0xFFF0B8, 0xFFC02E, 0xFFFFFF], Alphas = [1, 1, 0],
        },
        new ParticleRecipe
        {
            Picture = Engine.Puff.Chip, Facing = ParticleFacing.Tumbling, Burst = 26, Delay = BurstAfter, UsesRealTime = true,
            Shape = ParticleShape.Fountain, Radius = 1, Angle = 38, Speed = (7, 14), Drag = 1.5f, Gravity = 9, Sway = 0.3f, Life = (1.2f, 2.2f),
            Size = (0.1f, 0.2f), Slimness = 0.6f, Spin = (-420, 420), Kinds = [0xFFC02E, 0xFFE58A, 0xF08A24, 0xFFF6E2], Alphas = [1, 1, 1, 0],
        }).OnCanvas("PackageBurst", CardSounds.PackageOpened);

    public static readonly Template<EffectHandler> Puff = Effect.Of("LightOfPrize",
        new ParticleRecipe
        {
            Picture = Engine.Puff.Glow, Burst = 1, UsesRealTime = true, Life = 0.4f, Size = 4.4f, Sizes = [0.5f, 1], Colours = [0xFFF3B8], Alphas = [0.8f, 0],
        },
        new ParticleRecipe
        {
            Picture = Engine.Puff.Sparkle, Burst = 18, UsesRealTime = true, Shape = ParticleShape.Sphere, Radius = 1.6f, Speed = (3, 7), Drag = 3,
            Life = (0.4f, 0.8f), Size = (0.16f, 0.36f), Sizes = [0.5f, 1, 0], Colours = [0xFFF0B8], Alphas = [1, 1, 0],
        }).OnCanvas("PrizePuff");

    /// <summary>Round a golden package that waits to be bought.</summary>
    public static readonly Template<EffectHandler> Twinkle = Effect.Of("TwinkleOfPackage", new ParticleRecipe
    {
        Picture = Engine.Puff.Sparkle, Rate = 3, Follows = true, UsesRealTime = true, Shape = ParticleShape.Sphere, Radius = 1.4f,
        Life = (0.8f, 1.4f), Size = (0.14f, 0.34f), Turn = (-12, 12), Sizes = [0, 1, 0], Colours = [0xFFFBE8], Alphas = [1],
    }).OnCanvas("PackageTwinkle");
}
