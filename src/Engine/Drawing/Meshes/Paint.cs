namespace Engine;

/// <summary>A surface: sRGB colour, how glossy it is and how much it glows by itself.</summary>
public readonly record struct Paint(Vector3 Rgb, float Gloss = 0.12f, float Glow = 0)
{
    /// <summary>From 0xRRGGBB.</summary>
    public static implicit operator Paint(uint hex) => new(new Vector3((hex >> 16) & 255, (hex >> 8) & 255, hex & 255) / 255f);

    public Paint Shiny(float gloss) => this with { Gloss = gloss };
    public Paint Lit(float glow) => this with { Glow = glow };
    public Paint Dark(float by = 0.25f) => this with { Rgb = Rgb * (1 - by) };
    public Paint Light(float by = 0.25f) => this with { Rgb = Vector3.Lerp(Rgb, Vector3.One, by) };
    public Paint Mix(Paint other, float share) => this with { Rgb = Vector3.Lerp(Rgb, other.Rgb, share) };
}
