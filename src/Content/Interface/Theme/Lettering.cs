namespace Content;

/// <summary>How texts look. Those with an outline can be read on anything; the others stand on cream.</summary>
public static class Lettering
{
    public static readonly TextStyle Small = new(27, Colours.Faded) { Font = Fonts.Body };
    public static readonly TextStyle Body = new(32, Colours.Text) { Font = Fonts.Body, LineHeight = 1.2f };
    public static readonly TextStyle Strong = new(34, Colours.Text);
    public static readonly TextStyle Figure = new(46, Colours.Text);

    public static readonly TextStyle Tag = new(28, Colours.White) { Outline = 3.5f, Drop = 2, Font = Fonts.Narrow };
    public static readonly TextStyle Number = new(38, Colours.White) { Outline = 4.5f, Drop = 3 };
    public static readonly TextStyle Key = new(42, Colours.White) { Outline = 5, Drop = 4 };
    public static readonly TextStyle Title = new(56, Colours.White) { Outline = 6.5f, Drop = 6, Lower = 0xFFF0CF };
    public static readonly TextStyle Headline = new(84, 0xFFFBE0) { Outline = 8, Drop = 9, Lower = 0xFFC83A };

    /// <summary>The same look in another size: outline and drop grow with it.</summary>
    public static TextStyle At(this TextStyle style, float size) => style with
    {
        Size = size, Outline = style.Outline * size / style.Size, Drop = style.Drop * size / style.Size,
    };
}
