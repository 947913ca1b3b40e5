namespace Content;

/// <summary>Covers each change of scene: the two halves of the campaign's map unfold over the picture, and fold away again.</summary>
public static class MapTransition
{
    public static readonly Template<MapTransitionWindow> Window = WindowTemplate.Of<MapTransitionWindow>("MapTransition", static () =>
    {
        var window = new MapTransitionWindow();
        return new Canvas
        {
            Order = int.MaxValue - 2, Components = { window },
            Children = { new MapFold(window, isRight: false), new MapFold(window, isRight: true), new MapSeal(window) },
        };
    });

    /// <summary>Outlives the scenes that it changes.</summary>
    public static readonly Template<SceneLoader> Loader = new("Managers/Scenes", static () => new Node
    {
        Components = { new SceneLoader { transitionWindow = Window } },
    });
}
