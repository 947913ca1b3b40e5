namespace Content;

/// <summary>An effect that is seen and heard once, and then put away.</summary>
internal static class Glimpse
{
    private const float LongestSeconds = 3;

    public static void Of(Template<Node> effect, Vector3 place, Quaternion rotation)
    {
        if (App.IsDrawn)
            Tweens.Delay(LongestSeconds, Pool.Take(effect, place, rotation), static node => Pool.Return(node));
    }

    public static void Of(Template<Node> effect, Vector3 place) => Of(effect, place, Quaternion.Identity);
}
