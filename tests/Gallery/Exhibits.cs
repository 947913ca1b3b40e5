namespace Gallery;

/// <summary>Everything that the content holds. Whoever adds a thing there finds it here.</summary>
internal static class Exhibits
{
    public static IReadOnlyList<Exhibit> All { get; } =
    [
        .. Assets.All<IAsset>().SelectMany(Show).Concat(Trials.All)
            .OrderBy(static exhibit => exhibit.Kind).ThenBy(static exhibit => exhibit.Name, StringComparer.Ordinal),
    ];

    /// <summary>By its name, else by the last part of it, else by any words in it. A kind before the name helps where two are called alike.</summary>
    public static Exhibit[] Find(string words)
    {
        Exhibit[] Where(Func<string, bool> matches) => [.. All.Where(exhibit => matches(exhibit.Name) || matches($"{exhibit.Kind} {exhibit.Name}"))];

        var found = Where(name => name.Equals(words, StringComparison.OrdinalIgnoreCase));
        if (found.Length == 0)
            found = Where(name => name.EndsWith($"/{words}", StringComparison.OrdinalIgnoreCase));
        return found.Length > 0 ? found : Where(name => name.Contains(words, StringComparison.OrdinalIgnoreCase));
    }

    /// <summary>Of one kind, also in the plural, or whose names begin with these words.</summary>
    public static Exhibit[] FindAll(string words) =>
        [.. All.Where(exhibit => words.TrimEnd('s') == exhibit.Kind || exhibit.Name.StartsWith(words, StringComparison.OrdinalIgnoreCase))];

    private static IEnumerable<Exhibit> Show(IAsset asset) => asset switch
    {
        SceneRecipe scene => [new Exhibit("scene", scene.Name, static () => []) { Scene = scene, BestMoment = 4 }],
        Model model => [new Exhibit("model", model.Name, () => WorldStand.Around(model))],
        Figure figure => [.. figure.Skins.Select(skin => Show(figure, skin)), .. figure.Moves.Clips.Select(clip => Show(figure, clip))],
        ITemplate template => [Show(template)],
        Sound sound => [new Exhibit("sound", sound.Name, () => SoundStand.Around(sound)) { Sound = sound }],
        LandPlan plan => [new Exhibit("land", plan.Name, () => LandStand.Around(plan))],
        IPicture picture => [new Exhibit("picture", picture.Name, () => CanvasStand.Around(picture))],
        _ => [], // settings have no looks
    };

    private static Exhibit Show(Figure figure, Model skin) => new("model", skin.Name, () =>
        WorldStand.Around(new Node(skin.Name) { Components = { new ModelView { Model = skin }, new Animator { Figure = figure } } }));

    private static Exhibit Show(Figure figure, Clip clip) => new("move", $"{figure.Name}/{clip.Name}", () => WorldStand.Around(Walker.With(figure, clip)));

    private static Exhibit Show(ITemplate template)
    {
        if (template.Sample.Get<GameWindow>() is not null)
            return new Exhibit("window", template.Name, static () => []) { Scene = GameScene.Scene, BestMoment = 10 }; // it is nothing without a battle
        if (template.Sample.Get<Rect>() is { } rect)
            return new Exhibit(
                rect.Width.Share >= 1 && rect.Height.Share >= 1 ? "window" : "widget", template.Name, () => CanvasStand.Around(template.Build()));
        return template.Sample.Get<EffectHandler>() is { particleSystems.Count: > 0 }
            ? new Exhibit("effect", template.Name, () => WorldStand.AroundEffect(template.Build())) { BestMoment = Encore.BestMoment(template.Sample) }
            : new Exhibit("thing", template.Name, () => WorldStand.Around(Ready.Build(template)));
    }
}
