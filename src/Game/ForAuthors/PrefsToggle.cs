namespace Game;

/// <summary>Lets the toggle on its node show and change a saved switch. What was never saved is off.</summary>
public sealed class PrefsToggle : Component
{
    public required string prefsKey;

    private Toggle toggle = null!;
    private bool isShowing;

    protected override void Wake()
    {
        toggle = Node.Need<Toggle>();
        toggle.Changed += Toggle_OnValueChanged;
    }

    protected override void Enable()
    {
        isShowing = true;
        toggle.IsSet = App.Store.GetInt(prefsKey) > 0;
        isShowing = false;
    }

    private void Toggle_OnValueChanged(bool isOn)
    {
        if (!isShowing)
            App.Store.Set(prefsKey, isOn ? 1 : 0);
    }
}
