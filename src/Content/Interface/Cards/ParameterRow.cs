namespace Content;

/// <summary>One parameter of a soldier or a tower: its icon and name, what it is now, and what the next upgrade adds. A chance is shown in percent.</summary>
public sealed class ParameterRow : Piece
{
    public const float Height = 84;

    /// <summary>Single precision makes 58.99999 of 0.59 × 100.</summary>
    private const float RoundingError = 0.001f;

    private static readonly TextStyle gain = Lettering.Strong.At(36) with { Colour = Colours.Gain };

    private readonly Image icon = new() { Rect = new Rect(66, 66) { At = Spot.Left, X = 16 } };
    private readonly Label name = new("", Lettering.Strong.At(36)) { Align = Spot.Left, Rect = new Rect(Length.Half, Length.Full) { At = Spot.Left, X = 104 } };
    private readonly GrowingValue value = new(Lettering.Figure.At(42), gain) { Rect = new Rect(Length.Half - 40, Length.Full) { At = Spot.Right, X = -10 } };

    public ParameterRow(CharacterParameterType type)
    {
        Type = type;
        Rect = new Rect(Length.Full, Height);
        Components.Add(new Panel(Panels.Tray));
        Children.Add(icon, name, value);
    }

    public CharacterParameterType Type { get; }

    private bool IsChance => Type == CharacterParameterType.CriticalChance;

    public void Show(float value, float gain, bool isCounting = false, bool isLastLevel = false)
    {
        var data = CommonObjectsData.GetParameterData(Type);
        icon.Picture = data.upgradeIconSprite;
        name.Text = data.Name;
        this.value.Pattern = IsChance ? "{0}%" : LocalizedTexts.FORMAT_ZERO_VALUE;
        this.value.Show(Shown(value), Shown(gain), isCounting, isLastLevel);
    }

    private float Shown(float value) => IsChance ? (int)(value * 100 + RoundingError) : value;
}
