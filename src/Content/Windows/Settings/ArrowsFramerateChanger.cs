namespace Content;

/// <summary>Lets the player choose how many pictures a second he wants.</summary>
public sealed class ArrowsFramerateChanger : Component
{
    public required ArrowNumbersChanger arrowNumbersChanger;

    protected override void Wake()
    {
        arrowNumbersChanger.TrySetTextByNumber(SaveManager.FrameRate);
        arrowNumbersChanger.OnNewValue += static frameRate => SaveManager.FrameRate = Device.FrameRate = frameRate;
    }
}
