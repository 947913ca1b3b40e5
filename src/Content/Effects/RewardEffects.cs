namespace Content;

/// <summary>Gold always means reward.</summary>
public static class RewardEffects
{
    private static readonly ParticleRecipe
        twinkle = new()
        {
            Picture = Puff.Sparkle,
            Shape = ParticleShape.Sphere, Radius = 0.35f,
            Life = (0.35f, 0.6f), Size = (0.12f, 0.22f), Sizes = [0, 1, 0], Turn = (-12, 12), Spin = (-40, 40),
            Colours = [0xFFF0B8], Alphas = [1, 1], Brightness = 1.8f, Nearer = 0.5f,
        },
        shine = new()
        {
            Picture = Puff.Glow,
            Offset = new Vector3(0, 0.5f, 0),
            Life = 1, Size = 1.3f,
            Colours = [0xFFC74A], Alphas = [0, 0.5f, 0], Follows = true,
        },
        paper = new()
        {
            Picture = Puff.Chip, Facing = ParticleFacing.Tumbling, Burst = 70,
            Shape = ParticleShape.Fountain, Radius = 0.2f, Angle = 32, Speed = (7, 13), Drag = 1.9f, Gravity = 4.5f, Sway = 0.18f,
            Life = (1.8f, 2.9f), Size = (0.09f, 0.15f), Slimness = 0.62f, Spin = (-420, 420),
            Kinds = [0xFF4F4F, 0xFFC02E, 0x36C46F, 0x2E86F0, 0xB86BFF, 0xFF8A24], Alphas = [1, 1, 1, 0], Brightness = 1.1f,
        };

    public static readonly Template<EffectHandler>
        /// <summary>Over lying coins and whatever may be picked up.</summary>
        Sparkle = Effect.Of("Sparkle", twinkle with { Loops = true, Rate = 2.5f, Offset = new Vector3(0, 0.3f, 0) }),

        Collected = Effect.Of("Collected", twinkle with { Burst = 5, Speed = (0.6f, 1.4f), Drag = 3 },
            shine with { Burst = 1, Life = 0.25f, Size = 0.8f, Offset = default, Alphas = [0.8f, 0] }).Often(),

        /// <summary>Over the head of whoever has picked something up, with a shine behind him: many a second must not hide him.</summary>
        Gained = Effect.Of("Gained",
            twinkle with { Burst = 5, Speed = (1.4f, 2.6f), Drag = 3, Offset = new Vector3(0, 2, 0), Size = (0.16f, 0.3f), Nearer = 1.2f },
            shine with { Burst = 1, Life = 0.22f, Size = 1.7f, Offset = new Vector3(0, 1.2f, 0), Alphas = [0.2f, 0], Nearer = -1 }).Often(),

        ChestBurst = Effect.Of("ChestBurst",
            shine with { Burst = 1, Size = 2.2f, Life = 0.6f, Alphas = [0.7f, 0.4f, 0] },
            twinkle with { Burst = 22, Shape = ParticleShape.Fountain, Angle = 45, Speed = (2, 6), Drag = 2, Gravity = 4, Life = (0.6f, 1.2f) },
            new ParticleRecipe
            {
                Picture = Puff.Tracer, Facing = ParticleFacing.Flight, Burst = 16,
                Shape = ParticleShape.Fountain, Radius = 0.3f, Angle = 50, Speed = (4, 8), Drag = 4,
                Life = (0.3f, 0.5f), Size = 0.06f, Stretch = 0.1f,
                Colours = [0xFFE28A], Alphas = [1, 0], Brightness = 2,
            },
            paper with { Burst = 18, Speed = (4, 7), Kinds = [0xFFC02E, 0xFFE58A, 0xF08A24] }).With(PickupSounds.ChestBurst).Rich(),

        Confetti = Effect.Of("Confetti", paper).Rich(),

        /// <summary>Round the crown of a tower that is finished.</summary>
        CrownGlow = Effect.Of("CrownGlow", twinkle with { Loops = true, Rate = 6, Radius = 0.8f }, shine with { Loops = true, Rate = 1.5f });
}
