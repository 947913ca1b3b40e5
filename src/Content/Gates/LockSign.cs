namespace Content;

/// <summary>Says over a shut gate which wave is still to be cleared.</summary>
public static class LockSign
{
    public static readonly Template<TextUiItem> Template = new("Signs/GateLock", static () =>
    {
        var text = new Label("", Lettering.Number) { Rect = new Rect(Length.Fit, 70) };
        var icon = new Image(Icons.Lock) { Rect = new Rect(52, 52) };
        var row = new Row { Gap = 10, Align = Spot.Centre, Rect = new Rect(), Children = { icon, text } };
        var panel = new Panel(Panels.Dark with { Radius = 38 }) { Rect = new Rect(420, 78), Children = { row } };
        var board = new Signboard("GateLock", Vector3.Zero, new Vector2(440, 90), panel);
        var shrink = new ScaleAnimation { hideUiAnimationInfo = new(0.2f, 0) { ease = Ease.InCubic } };
        board.Node.Components.Add(shrink, new TextUiItem { elementType = UiElementType.Popup, labelText = text, animations = { shrink } });
        return board.Node;
    });
}
