namespace Content;

/// <summary>Flies up from a reward that has become more. The last of its tweens may have it <see cref="Kill"/> itself.</summary>
public sealed class PackageRewardItemNotification : Component
{
    public List<TweenPlayer> animations = [];
    public required Label notificationLabel;

    public void Play()
    {
        foreach (var animation in animations)
            animation.Restart();
    }

    public void SetText(string text) => notificationLabel.Text = text;

    public void Kill() => Node.Destroy();
}
