namespace Content;

/// <summary>Switches vibration on and off. Stands before the <see cref="ChangeImageButtonComponent"/> on its node, whose first picture means on.</summary>
public sealed class HapticSettingsButton : Component
{
    protected override void Wake()
    {
        Get<ChangeImageButtonComponent>()?.ChangeImage(HapticsManager.IsHapticEnable);
        Node.Need<Button>().Clicked += static _ => HapticsManager.IsHapticEnable = !HapticsManager.IsHapticEnable;
    }
}
