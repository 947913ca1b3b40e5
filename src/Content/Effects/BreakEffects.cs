namespace Content;

/// <summary>Things fall to pieces.</summary>
public static class BreakEffects
{
    private static readonly ParticleRecipe
        dust = new()
        {
            Picture = Puff.Smoke, Burst = 8,
            Shape = ParticleShape.Dome, Radius = 0.4f, Offset = new Vector3(0, 0.3f, 0), Speed = (0.8f, 2.2f), Drag = 4, Gravity = -0.3f,
            Life = (0.5f, 0.9f), Size = (0.22f, 0.4f), Sizes = [0.5f, 1.2f, 1.5f], Spin = (-30, 30),
            Colours = [0xE0C8A0], Alphas = [0.8f, 0.5f, 0],
        },
        chips = new()
        {
            Picture = Puff.Chip, Facing = ParticleFacing.Tumbling, Burst = 14,
            Shape = ParticleShape.Dome, Radius = 0.35f, Offset = new Vector3(0, 0.4f, 0), Speed = (2.5f, 5.5f), Gravity = 12,
            Life = (0.5f, 0.9f), Size = (0.05f, 0.12f), Spin = (-800, 800), Slimness = 0.45f,
            Kinds = [0xC58446, 0x8A5730, 0xE2B27A], Alphas = [1, 1, 1, 0],
        };

    public static readonly Template<EffectHandler>
        Wood = Effect.Of("WoodBreaks", dust, chips).With(BreakSounds.Wood).Often(8),
        Tin = Effect.Of("TinBreaks", dust, chips with { Kinds = [0x98A6B8, 0xB9CBE0] }).With(BreakSounds.Tin).Often(8),
        Hay = Effect.Of("HayBreaks", dust with { Colours = [0xF0D990] }, chips with
        {
            Burst = 30, Speed = (1.5f, 4), Drag = 1.5f, Gravity = 5,
            Life = (0.8f, 1.5f),
            Kinds = [0xF6D774, 0xC9963C, 0xE8BE4A],
        }).With(BreakSounds.Soft).Often(8),
        Clay = Effect.Of("ClayBreaks", dust, chips with { Kinds = [0xC8683C, 0xDB8A4E, 0x3FA9A0], Slimness = 1 }).With(BreakSounds.Clay).Often(8),
        Ice = Effect.Of("IceBlockBreaks", dust with { Colours = [0xF4FAFF] },
            chips with { Kinds = [0xCFF2FF, 0xA8DDF4, 0xFFFFFF], Slimness = 1, Brightness = 1.2f })
            .With(BreakSounds.Glass).Often(8),
        Snow = Effect.Of("SnowBreaks", dust with { Burst = 14, Colours = [0xFFFFFF], Size = (0.3f, 0.5f) }, chips with
        {
            Picture = Puff.Blot, Facing = ParticleFacing.Viewer, Burst = 20, Kinds = [0xFFFFFF, 0xE6EEF8], Size = (0.06f, 0.14f),
        }).With(BreakSounds.Soft).Often(8),

        /// <summary>Somebody was inside.</summary>
        SnowBurst = Effect.Of("SnowBurst", 1.5f, dust with { Burst = 24, Colours = [0xFFFFFF], Speed = (1.5f, 4), Size = (0.3f, 0.55f) }, chips with
        {
            Picture = Puff.Blot, Facing = ParticleFacing.Viewer, Burst = 40, Kinds = [0xFFFFFF, 0xE6EEF8], Size = (0.06f, 0.18f), Speed = (3, 7),
        }).With(BreakSounds.Soft);
}
