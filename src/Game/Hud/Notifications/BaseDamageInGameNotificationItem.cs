namespace Game;

/// <summary>A word or a sign over a unit, in the world.</summary>
public abstract class BaseDamageInGameNotificationItem : FloatingSign
{
    public WorldText? text;
    public WorldPicture? iconSpriteRenderer;

    protected override Colour TextColour
    {
        get => text?.Colour ?? Colour.White;
        set => text?.Colour = value;
    }

    protected override void Fade(float alpha)
    {
        text?.Alpha = alpha;
        iconSpriteRenderer?.Tint = iconSpriteRenderer.Tint.Fade(alpha);
    }
}
