namespace Gallery;

/// <summary>Plays an effect again and again, and knows how large and how long it is.</summary>
internal sealed class Encore : Component, IFrameStep
{
    private const float Rest = 0.5f;

    private float quiet;

    /// <summary>Seconds after which most of it is to be seen.</summary>
    public static float BestMoment(Node effect) =>
        effect.GetAllBelow<Particles>(alsoInactive: true).Average(static one => one.Recipe.Loops ? 2 : one.Recipe.Life.High * 0.3f);

    /// <summary>Metres from its middle, roughly.</summary>
    public static float Reach(Node effect) =>
        effect.GetAllBelow<Particles>(alsoInactive: true).Average(static one => Reach(one.Recipe) * one.Node.WorldScale.X) * 1.2f;

    private static float Reach(ParticleRecipe recipe) =>
        recipe.Offset.Length() + recipe.Radius + recipe.Size.High * recipe.Sizes.Max()
        + recipe.Speed.High * MathF.Min(recipe.Life.High, 0.5f) / (1 + recipe.Drag);

    protected override void Start() => Play();

    void IFrameStep.FrameStep()
    {
        quiet = Node.Need<EffectHandler>().ParticleSystems.Any(static one => one.IsPlaying) ? 0 : quiet + Clock.FrameSeconds;
        if (quiet >= Rest)
            Play();
    }

    private void Play()
    {
        Node.Need<EffectHandler>().PlayEffectWithoutDestroy();
        quiet = 0;
    }
}
