namespace Content;

/// <summary>What is seen and heard when a vehicle of the squad meets the ground, or somebody.</summary>
internal static class VehicleEffects
{
    private static readonly ParticleRecipe star = new()
    {
        Picture = Puff.Muzzle, Burst = 1, Offset = new Vector3(0, 0.9f, 0),
        Life = 0.16f, Size = (1.3f, 1.6f), Sizes = [0.4f, 1.15f, 0.9f],
        Colours = [0xFF8A24], Alphas = [1, 1, 0.5f], Brightness = 1.2f, Nearer = 0.8f,
    };

    public static readonly Template<EffectHandler>
        Lands = DustEffects.Landing.With(VehicleSounds.Lands, "Effects/VehicleLands"),

        /// <summary>Somebody is run over.</summary>
        Bump = Effect.Of("Bump", star, star with { Size = (0.8f, 1), Colours = [0xFFF0B0], Brightness = 1.7f, Nearer = 0.9f })
            .With(VehicleSounds.Bump).Often(8);
}
