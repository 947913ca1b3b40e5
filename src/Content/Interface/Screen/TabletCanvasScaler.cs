namespace Content;

/// <summary>Stands beside a canvas and gives it more or less room on screens that are much broader than a phone's.</summary>
public sealed class TabletCanvasScaler : Component
{
    private const float NORMAL_RESOLUTION = 1.7777778f, ACCURACY = 0.3f;

    public Vector2 tabletResolution = new(1440, 1660);

    private Vector2 usual;

    protected override void Wake()
    {
        usual = Node.Need<Canvas>().Reference;
        Fit();
        View.Changed += Fit;
    }

    protected override void Destroyed() => View.Changed -= Fit;

    private void Fit() => Node.Need<Canvas>().Reference = View.Size.Y / View.Size.X < NORMAL_RESOLUTION - ACCURACY ? tabletResolution : usual;
}
