namespace Game;

/// <summary>Types of the engine that records hold, in the form that they have in JSON.</summary>
internal static class JsonForms
{
    /// <summary>Null for a type that is written as it is.</summary>
    public static Type? Of(Type type) => type == typeof(Colour) ? typeof(ColourForm) : type == typeof(Curve) ? typeof(CurveForm) : null;

    public static object Write(object value) => value switch
    {
        Colour colour => new ColourForm { r = colour.Red, g = colour.Green, b = colour.Blue, a = colour.Alpha },
        Curve curve => new CurveForm { keys = curve.Keys.ToArray().Select(Write).ToList() },
        _ => value,
    };

    public static object? Read(object? form) => form switch
    {
        ColourForm colour => new Colour(colour.r, colour.g, colour.b, colour.a),
        CurveForm { keys.Count: > 0 } curve => new Curve(curve.keys.Select(key => new CurveKey(key.time, key.value, key.inTangent, key.outTangent)).ToArray()),
        _ => null,
    };

    private static KeyForm Write(CurveKey key) => new() { time = key.Time, value = key.Value, inTangent = key.SlopeBefore, outTangent = key.SlopeAfter };

    private sealed class ColourForm
    {
        public float r, g, b, a = 1;
    }

    private sealed class CurveForm
    {
        public List<KeyForm> keys = [];
    }

    private sealed class KeyForm
    {
        public float time, value;
        public float? inTangent, outTangent;
    }
}
