namespace Gallery;

/// <summary>Something that shows itself only in use. It plays when the exhibit opens, and again whenever its button is pressed.</summary>
internal sealed class Trial(Action play) : Component
{
    /// <summary>On a canvas with all that windows need.</summary>
    public static Exhibit Of(string name, Func<(Node Things, Action Play)> build) => new("trial", name, () =>
    {
        var (things, play) = build();
        var again = new TextButton("Again", Panels.Blue) { Rect = new Rect(260, 110) { At = Spot.Bottom, Y = 40 }, Action = play };
        return CanvasStand.Around(new Node(name) { Rect = new Rect(), Components = { new Trial(play) }, Children = { things, again } });
    }) { BestMoment = 0.9f };

    protected override void Start() => play();
}
