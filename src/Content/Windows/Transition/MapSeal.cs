namespace Content;

/// <summary>The brigade's sign where the two halves meet. It swings as long as the next scene is on its way.</summary>
internal sealed class MapSeal : Piece, ILateStep
{
    private const float Appears = 0.75f; // of the cover

    private readonly MapTransitionWindow window;

    public MapSeal(MapTransitionWindow window)
    {
        this.window = window;
        Rect = new Rect(300, 300);
        Components.Add(new Panel(Panels.Orange with { Radius = 150, Depth = 18, Outline = 9 }));
        Children.Add(new Image(Icons.Squad) { Rect = new Rect(210, 210) { Y = 8 } });
        Node.LocalScale = Vector3.Zero;
    }

    /// <summary>The window is switched on for each change of scene.</summary>
    protected override void Enable() => MomentSounds.Travel.Play();

    void ILateStep.LateStep()
    {
        var size = Ease.OutBack.At(Math.Clamp((window.Cover - Appears) / (1 - Appears), 0, 1));
        Node.LocalScale = new Vector3(size);
        Node.LocalAngles = new Vector3(0, 0, 7 * MathF.Sin((float)(Clock.RealSeconds * 5 % MathF.Tau)));
    }
}
