namespace Game;

/// <summary>A level was left in its midst: go on with it, or give it up? Whoever asks closes it.</summary>
public sealed class DoUWantContinueWindow : BaseWindow
{
    /// <summary>True to go on.</summary>
    public event Action<bool>? OnClosed;

    public required CustomButton okButton, declineButton;

    protected override void Wake()
    {
        okButton.Button.Clicked += _ => OnClosed?.Invoke(true);
        declineButton.Button.Clicked += _ => OnClosed?.Invoke(false);
    }
}
