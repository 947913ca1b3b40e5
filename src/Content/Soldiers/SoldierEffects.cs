namespace Content;

/// <summary>What is seen and heard of a soldier beside his shots.</summary>
public static class SoldierEffects
{
    private static readonly ParticleRecipe aura = new()
    {
        Picture = Puff.Glow, Loops = true, Rate = 5,
        Offset = new Vector3(0, 0.8f, 0),
        Life = 0.5f, Size = 1.7f,
        Colours = [0xFFB020], Alphas = [0, 0.3f, 0], Nearer = -0.3f, Follows = true,
    };

    public static readonly Template<EffectHandler>
        Falls = DustEffects.Landing.With(SoldierSounds.Down, "Effects/SoldierFalls"),
        Lands = DustEffects.Landing.With(SoldierSounds.Back, "Effects/SoldierLands"),

        Steps = DustEffects.Step.With(SoldierSounds.Step, "Effects/SoldierStep").Often(),

        /// <summary>Nobody can touch him, and he is faster: as long as a rush lasts.</summary>
        Rushes = Effect.Of("Rush", aura,
            aura with
            {
                Picture = Puff.Circle, Facing = ParticleFacing.Ground, Rate = 3,
                Offset = default,
                Life = 0.6f, Size = 0.8f, Sizes = [0.7f, 1.15f],
                Colours = [0xFFD23F], Alphas = [0, 0.9f, 0], Brightness = 1.5f,
            },
            new ParticleRecipe
            {
                Picture = Puff.Tracer, Facing = ParticleFacing.Flight, Loops = true, Rate = 16,
                Shape = ParticleShape.Ring, Radius = 0.5f, Drift = new Vector3(0, 3, 0),
                Life = (0.3f, 0.5f), Size = 0.05f, Stretch = 0.14f,
                Colours = [0xFFE9A0], Alphas = [0, 1, 0], Brightness = 2, Follows = true,
            }),

        /// <summary>A plasma gun gathers strength for its next shot.</summary>
        PlasmaGlow = Effect.Of("PlasmaGlow",
            aura with { Offset = default, Size = 0.5f, Life = 0.3f, Rate = 9, Colours = [0x48E890], Alphas = [0, 0.7f, 0], Nearer = 0.3f },
            new ParticleRecipe
            {
                Picture = Puff.Sparkle, Loops = true, Rate = 14,
                Shape = ParticleShape.Sphere, Radius = 0.3f, Speed = -1,
                Life = 0.28f, Size = (0.05f, 0.09f),
                Colours = [0xB8FFD8], Alphas = [0, 1, 0], Brightness = 2, Nearer = 0.3f, Follows = true,
            }),

        /// <summary>One of the two flames of a jetpack.</summary>
        JetFlame = Effect.Of("JetFlame",
            new ParticleRecipe
            {
                Picture = Puff.Fire, Loops = true, Rate = 40,
                Shape = ParticleShape.Cone, Radius = 0.03f, Angle = 6, Speed = (2.4f, 3.2f),
                Life = (0.16f, 0.26f), Size = (0.16f, 0.24f), Sizes = [1, 0.8f, 0.3f], Spin = (-120, 120),
                Alphas = [1, 1, 0], Brightness = 1.5f,
            },
            new ParticleRecipe
            {
                Picture = Puff.Smoke, Loops = true, Rate = 10,
                Shape = ParticleShape.Cone, Angle = 10, Offset = new Vector3(0, 0, 0.5f), Speed = (1.2f, 2), Drag = 2,
                Life = (0.4f, 0.7f), Size = (0.1f, 0.16f), Sizes = [0.6f, 1.6f],
                Colours = [0xE8E0D8], Alphas = [0, 0.4f, 0],
            });
}
