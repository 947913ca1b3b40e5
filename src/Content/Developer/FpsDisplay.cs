namespace Content;

/// <summary>Counts the pictures of each second.</summary>
public sealed class FpsDisplay : Singleton<FpsDisplay>, IFrameStep
{
    public Label text = null!;
    public Colour color = Colour.White;

    private float deltaTime;
    private int frames;

    /// <summary>The developer's choice.</summary>
    public static bool IsNeedShowFps
    {
        get => CommonPrefs.IsNeedShowFps;
        set => CommonPrefs.IsNeedShowFps = value;
    }

    void IFrameStep.FrameStep()
    {
        frames++;
        deltaTime += Clock.TrueFrameSeconds;
        if (deltaTime < 1)
            return;
        text.Colour = color;
        text.Text = IsNeedShowFps ? $"{frames / deltaTime:0}" : "";
        frames = 0;
        deltaTime = 0;
    }
}
