using System.Globalization;

namespace Content;

/// <summary>A number that floats on the canvas.</summary>
public sealed class DamageNotificationItem : FloatingSign
{
    public required Label text;

    protected override Colour TextColour
    {
        get => text.Colour;
        set => text.Colour = value;
    }

    public void Initialize(int damage)
    {
        Initialize();
        text.Text = damage.ToString(CultureInfo.InvariantCulture);
    }

    protected override void Fade(float alpha) => text.Colour = text.Colour.Fade(alpha);
}
