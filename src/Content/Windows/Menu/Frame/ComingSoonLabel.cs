namespace Content;

/// <summary>Pops up over what is not open yet. The last of its tweens may have it <see cref="Kill"/> itself.</summary>
public sealed class ComingSoonLabel : Component
{
    public List<TweenPlayer> animations = [];
    public required Label labelText;

    public void Play()
    {
        foreach (var animation in animations)
            animation.Restart();
    }

    public void SetText(string text) => labelText.Text = text;

    public void Kill() => Node.Destroy();
}
