namespace Engine;

/// <summary>For developers: a caption with a box to tick.</summary>
public sealed class Toggle : Piece, IClicked
{
    private readonly Panel tick = new(Plain.Chosen) { Rect = new Rect(32, 32) };
    private bool isSet;

    public Toggle(string caption, bool isSet = false)
    {
        Rect = new Rect(Length.Full, 60);
        Children.Add(
            new Panel(Plain.Field) { Rect = new Rect(48, 48) { At = Spot.Left }, Children = { tick } },
            new Label(caption, Plain.Text) { Align = Spot.Left, Rect = new Rect(Length.Full - 64, Length.Full) { At = Spot.Right } });
        IsSet = isSet;
    }

    public event Action<bool>? Changed;

    public bool IsSet
    {
        get => isSet;
        set
        {
            tick.Node.IsOn = value;
            if (isSet == value)
                return;
            isSet = value;
            Changed?.Invoke(value);
        }
    }

    void IClicked.Clicked(Touch touch) => IsSet = !IsSet;
}
