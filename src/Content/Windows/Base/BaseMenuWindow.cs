namespace Content;

/// <summary>A window from which the player may come to the settings.</summary>
public abstract class BaseMenuWindow : BaseWindow
{
    public Button? settingsButton;

    protected override void Wake() => settingsButton?.Clicked += _ => SettingsButton_OnClick();

    protected virtual void SettingsButton_OnClick() { }
}
