namespace Content;

/// <summary>An effect that is seen and heard once, and then put away.</summary>
internal static class Glimpse
{
    public static void Of(Template<EffectHandler> effect, Vector3 place, Quaternion rotation)
    {
        if (App.IsDrawn)
            Pool.Take(effect, place, rotation).PlayEffect(isNeedStoreInPool: true);
    }

    public static void Of(Template<EffectHandler> effect, Vector3 place) => Of(effect, place, Quaternion.Identity);
}
