namespace Content;

/// <summary>A square button with an icon: settings, close, back.</summary>
public sealed class IconButton : PushButton
{
    public IconButton(IPicture icon, PanelStyle? style = null, float size = 96)
        : base((style ?? Panels.Blue) with { Radius = size * 0.3f, Depth = size * 0.1f })
    {
        Rect = new Rect(size, size);
        Icon = new Image(icon) { Rect = new Rect(size * 0.66f, size * 0.66f) };
        Children.Add(Icon);
    }

    public Image Icon { get; }
}
