namespace Content;

/// <summary>Things and people fall into water, or through ice.</summary>
public static class WaterEffects
{
    private static readonly ParticleRecipe
        ring = new()
        {
            Picture = Puff.Ring, Facing = ParticleFacing.Ground, Burst = 1,
            Offset = new Vector3(0, 0.03f, 0),
            Life = 1.3f, Size = 1.1f, Sizes = [0.15f, 0.8f, 1.2f, 1.45f],
            Colours = [0xFFFFFF], Alphas = [0.9f, 0.55f, 0.25f, 0],
        },
        foam = new()
        {
            Picture = Puff.Blot, Facing = ParticleFacing.Ground, Burst = 5,
            Shape = ParticleShape.Ring, Radius = 0.15f, Offset = new Vector3(0, 0.02f, 0), Speed = (0.2f, 0.7f), Drag = 2,
            Life = (0.9f, 1.6f), Size = (0.2f, 0.38f), Sizes = [0.5f, 1, 1.2f],
            Colours = [0xF4FCFF], Alphas = [0.7f, 0.45f, 0],
        },
        drops = new()
        {
            Picture = Puff.Blot, Burst = 22,
            Shape = ParticleShape.Fountain, Radius = 0.2f, Angle = 28, Speed = (2.4f, 5.2f), Gravity = 11,
            Life = (0.55f, 0.95f), Size = (0.05f, 0.13f), Sizes = [1, 0.9f, 0.5f],
            Kinds = [0xFFFFFF, 0xBFEBFA, 0x8FD4F0], Alphas = [0.95f, 0.9f, 0.2f], Nearer = 0.4f,
        },
        column = new()
        {
            Picture = Puff.Smoke, Burst = 6,
            Shape = ParticleShape.Fountain, Radius = 0.12f, Angle = 10, Speed = (2, 3.6f), Gravity = 9,
            Life = (0.4f, 0.65f), Size = (0.16f, 0.28f), Sizes = [0.6f, 1.1f, 1.3f],
            Colours = [0xF6FDFF], Alphas = [0.95f, 0.7f, 0],
        },
        floes = new()
        {
            Picture = Puff.Chip, Facing = ParticleFacing.Tumbling, Burst = 16,
            Shape = ParticleShape.Dome, Radius = 0.6f, Speed = (1.6f, 4.2f), Gravity = 11,
            Life = (0.6f, 1), Size = (0.07f, 0.2f), Spin = (-500, 500),
            Kinds = [0xDDF3FF, 0xA8DDF4, 0xFFFFFF], Alphas = [1, 1, 1, 0], Brightness = 1.1f,
        };

    public static readonly Template<EffectHandler>
        Splash = Effect.Of("Splash", ring, ring with { Delay = 0.25f, Size = 0.8f }, foam, drops, column).With(WaterSounds.Splash).Often(12),

        /// <summary>Round a boat that moves, seen from the bottom of the lake.</summary>
        Wake = Effect.Of("Wake",
            foam with
            {
                Loops = true, Burst = 0, RatePerMetre = 5, Most = 60, Radius = 0.7f, Offset = new Vector3(0, 0.3f, -1.6f),
                Life = (0.9f, 1.5f), Size = (0.3f, 0.5f),
            },
            drops with
            {
                Loops = true, Burst = 0, RatePerMetre = 9, Most = 60, Radius = 0.8f, Offset = new Vector3(0, 0.35f, 1.6f), Speed = (1.2f, 2.8f), Angle = 50,
            }),

        /// <summary>A boat breaks.</summary>
        Shipwreck = Effect.Of("Shipwreck", 1.9f, ring, ring with { Delay = 0.25f, Size = 0.8f }, foam with { Burst = 9 }, drops with { Burst = 34 }, column,
            floes with { Burst = 22, Slimness = 0.4f, Size = (0.08f, 0.2f), Kinds = [0x3A7BE0, 0xC58446, 0xFFFFFF], Brightness = 1 }).With(BreakSounds.Wood),

        /// <summary>Of small things.</summary>
        Drop = Effect.Of("Drop", 0.55f, ring, drops with { Burst = 9 }).With(HitSounds.Water).Often(12),
        IceBreaks = Effect.Of("IceBreaks", ring with { Size = 1.5f }, foam, drops, floes).With(TrapSounds.IceBreaks).Often(8),
        IceCracks = Effect.Of("IceCracks", floes with { Burst = 5, Size = (0.03f, 0.07f), Speed = (0.6f, 1.6f), Life = (0.3f, 0.5f) })
            .With(WaterSounds.IceCracks).Often(8);
}
