namespace Content;

/// <summary>Is felt when it is pressed.</summary>
public sealed class HapticButton : Component
{
    public HapticType hapticType;

    protected override void Wake() => Node.Need<Button>().Clicked += _ => HapticsManager.Haptic(hapticType);
}
