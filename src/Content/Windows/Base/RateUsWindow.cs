namespace Content;

/// <summary>Asks for a rating in the store, once.</summary>
public sealed class RateUsWindow : BaseWindow
{
    public static event Action? OnRateUsShown;

    public required Button rateButton, closeButton;

    static RateUsWindow() => App.AtReset(static () => OnRateUsShown = null);

    protected override void Wake()
    {
        OnRateUsShown?.Invoke();
        SaveManager.WasRateUsShown = true;
        rateButton.Clicked += _ => Rate();
        closeButton.Clicked += _ => Hide();
    }

    private void Rate()
    {
        Hide();
        PlexaController.OpenStorePage();
    }
}
