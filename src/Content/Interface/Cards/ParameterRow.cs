namespace Content;

/// <summary>One parameter of a soldier or a tower: its icon and name, what it is now, and what the next upgrade adds.</summary>
public sealed class ParameterRow : Piece
{
    public const float Height = 84;

    private static readonly TextStyle gain = Lettering.Strong.At(36) with { Colour = Colours.Gain };

    public ParameterRow(CharacterParameterType type)
    {
        var icon = new Image { Rect = new Rect(66, 66) { At = Spot.Left, X = 16 } };
        var name = new Label("", Lettering.Strong.At(36))
        {
            Align = Spot.Left, Rect = new Rect(Length.Half, Length.Full) { At = Spot.Left, X = 104 },
        };
        var value = new GrowingValue(Lettering.Figure.At(42), gain) { Rect = new Rect(Length.Half - 40, Length.Full) { At = Spot.Right, X = -10 } };
        Parameter = new UiCharacterParameter
        {
            type = type, iconImage = icon, parameterNameText = name, valueText = value.Value, additionalValueText = value.Gain,
            showHideAdditionalValueAnimation = value.Appearance, upgradeAnimations = { value.Hop },
        };
        Rect = new Rect(Length.Full, Height);
        Components.Add(new Panel(Panels.Tray));
        Components.Add(Parameter);
        foreach (var part in (Node[])[icon, name, value])
            Children.Add(part);
    }

    public UiCharacterParameter Parameter { get; }
}
