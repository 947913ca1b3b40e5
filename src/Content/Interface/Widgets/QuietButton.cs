namespace Content;

/// <summary>Only words: for the way out that nobody should take by mistake, such as "No, thanks".</summary>
public sealed class QuietButton : CustomButton
{
    /// <param name="lettering">with an outline where no paper lies behind it</param>
    public QuietButton(string caption, TextStyle? lettering = null)
    {
        Rect = new Rect(360, 96);
        Components.Add(new PressedButtonAnimation());
        Children.Add(new Label(caption, lettering ?? Lettering.Strong.At(42) with { Colour = Colours.Faded }) { Rect = new Rect() });
        OnClick += static _ => ButtonSounds.Press.Play();
    }
}
