namespace Content;

/// <summary>Introduces the game modes, once.</summary>
public sealed class ModesInfoWindow : BaseWindow
{
    public List<CustomButton> closeButtons = [];

    protected override void Wake()
    {
        foreach (var button in closeButtons)
            button.Button.Clicked += _ => Hide();
    }
}
