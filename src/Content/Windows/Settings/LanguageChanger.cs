namespace Content;

/// <summary>The language by its own name. A press opens the list of all of them.</summary>
public sealed class LanguageChanger : PushButton
{
    public LanguageChanger() : base(Panels.Blue with { Radius = 30, Depth = 10, Shadow = 0.2f })
    {
        Rect = new Rect(450, 92);
        OnClick += _ => LanguagesPopUp.Template.Create(Node.GetAbove<BaseWindow>()!.Node.Parent).Show();
        Children.Add(
            new Label("English", Lettering.Key.At(40)) { Rect = new Rect(Length.Full - 130, Length.Full) },
            new Image(Icons.Arrow) { Rect = new Rect(48, 48) { At = Spot.Right, X = -20 } });
    }
}
