namespace Content;

/// <summary>The ground warns, and then does what it has warned of.</summary>
public static class HazardEffects
{
    private static readonly ParticleRecipe
        plume = new()
        {
            Picture = Puff.Smoke, Rate = 16, Round = 2.4f,
            Shape = ParticleShape.Sector, Radius = 0.5f, Offset = new Vector3(0, 0.1f, 0), Drift = new Vector3(0.3f, 1.5f, 0.1f), Sway = 0.15f,
            Life = (1.1f, 1.8f), Size = (0.25f, 0.42f), Sizes = [0.5f, 1.2f, 1.9f], Spin = (-30, 30),
            Colours = [0x54423F, 0x8C7F7B], Alphas = [0, 0.85f, 0.5f, 0],
        },
        glimmer = new()
        {
            Picture = Puff.Glow, Rate = 9, Round = 2.4f,
            Offset = new Vector3(0, 0.3f, 0),
            Life = 0.4f, Size = (1.2f, 1.9f),
            Colours = [0xFF5A18], Alphas = [0, 0.4f, 0],
        },
        pebbles = new()
        {
            Picture = Puff.Chip, Facing = ParticleFacing.Tumbling, Rate = 12, Round = 2.4f,
            Shape = ParticleShape.Fountain, Radius = 0.9f, Angle = 12, Speed = (0.8f, 2), Gravity = 10,
            Life = (0.25f, 0.4f), Size = (0.04f, 0.09f), Spin = (-600, 600),
            Kinds = [0x5C4640, 0x8A6A5C], Alphas = [1, 1, 0],
        },
        fountain = new()
        {
            Picture = Puff.Fire, Rate = 60, Round = 1.1f,
            Shape = ParticleShape.Fountain, Radius = 0.45f, Angle = 14, Speed = (6, 10.5f), Gravity = 11,
            Life = (0.7f, 1.2f), Size = (0.3f, 0.55f), Sizes = [0.8f, 1.1f, 0.7f, 0.3f], Spin = (-90, 90),
            Alphas = [1, 1, 1, 0], Brightness = 1.3f, Nearer = 0.5f,
        };

    public static readonly Template<EffectHandler>
        WickLit = Effect.Of("WickLit", pebbles with { Burst = 10, Rate = 0, Radius = 0.05f, Speed = (2, 4), Kinds = [0xFFD25A, 0xFF7A24], Brightness = 2 })
            .With(HazardSounds.Wick),
        CraterSmokes = Effect.Of("CraterSmokes", plume, glimmer, pebbles).With(HazardSounds.Rumble),
        CraterErupts = Effect.Of("CraterErupts", fountain,
            plume with { Burst = 14, Rate = 10, Round = 1.2f, Drift = new Vector3(0.4f, 3.2f, 0), Size = (0.5f, 0.8f), Shape = ParticleShape.Dome,
                Speed = (0.6f, 2) },
            pebbles with { Burst = 26, Rate = 16, Round = 1, Angle = 34, Speed = (5, 10), Life = (0.9f, 1.6f), Size = (0.08f, 0.2f),
                Kinds = [0x5C4640, 0xFF7A24, 0x3C2C2A] },
            glimmer with { Burst = 2, Size = (3, 3.6f), Life = 0.7f, Alphas = [0.6f, 0.4f, 0] }).With(TrapSounds.GroundBreaks).Rich();
}
