namespace Engine;

/// <summary>Writes a copy's look and paints down as solid.vert.glsl reads them.</summary>
internal static class LookTexels
{
    public const int Count = 4;

    private static readonly Look plain = new();

    public static bool IsPlain(ModelView view) => view.Look == plain && view.Paints.IsEmpty;

    /// <summary>Anything of it that one can see through must be drawn after the rest.</summary>
    public static bool IsSeeThrough(in Look look) => look.Alpha < 1 || look.Cut == Cut.Hologram;

    public static void Write(ModelView view, Span<Vector4> texels)
    {
        ref readonly var look = ref view.Look;
        var glow = Light(look.Glow) * look.Glow.Alpha + new Vector3(1, 0.62f, 0.45f) * look.Flash;
        texels[0] = new Vector4(Light(look.RimColour), look.RimPower);
        texels[1] = new Vector4(Light(look.Tint), look.Grey);
        texels[2] = new Vector4(glow, look.Lamps);
        texels[3] = new Vector4(view.Node.Position.Y + look.CutHeight, (float)look.Cut, look.Alpha, look.Shift);
        var paints = view.Paints;
        for (var part = 0; part < view.Model.Parts; part++)
            texels[Count + part] = part < paints.Length && paints[part] is { } paint ? Write(paint, view.Model.Brightness[part]) : Vector4.Zero;
    }

    private static Vector4 Write(in Paint paint, float oldBrightness) =>
        new(paint.Rgb / oldBrightness, 16 * (1 + paint.Glow) + 0.99f * paint.Gloss);

    private static Vector3 Light(Colour colour) => colour.Rgb * colour.Rgb;
}
