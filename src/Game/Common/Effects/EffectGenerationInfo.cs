namespace Game;

/// <summary>How somebody makes one of his effects: which, where, when, and whether from its pool.</summary>
public sealed class EffectGenerationInfo
{
    /// <summary>Seconds of game time between its making and its beginning.</summary>
    public float delay;

    /// <summary><see cref="CreateAndPlayEffect"/> plays it as a loop.</summary>
    public bool isLoop;

    /// <summary>Of a loop: all of its particle systems go on for ever.</summary>
    public bool loopAll;

    /// <summary>Played once, it goes back to its pool and is not destroyed.</summary>
    public bool isStoreInPool;
    public bool isFromPool;
    public ITemplate<EffectHandler>? effect;

    /// <summary>The template's place is seen from here.</summary>
    public Node? parent;

    /// <summary>The effect hangs below <see cref="parent"/>, unless another one is named.</summary>
    public bool isNeedSetItsParent = true;

    /// <summary>Null without a template, and for a pooled one that would not be seen. A pooled one below a parent lies as its template does.</summary>
    public EffectHandler? CreateEffect(Vector3? position = null, Quaternion? rotation = null, Node? parentOverride = null)
    {
        if (effect is null)
            return null;
        var above = parentOverride ?? (isNeedSetItsParent ? parent : null);
        if (!above.Exists())
            above = null;
        if (isFromPool && above is not null)
            return TakeFromPool(effect, above);
        var template = effect.Sample;
        var at = position ?? (parent.Exists() ? parent.ToWorldPoint(template.LocalPosition) : template.LocalPosition);
        var turn = rotation ?? (parent.Exists() ? parent.Rotation * template.LocalRotation : template.LocalRotation);
        return isFromPool ? TakeFromPool(effect, at, turn) : effect.Create(at, turn, above);
    }

    public EffectHandler? CreateAndPlayEffect(Vector3? position = null, Quaternion? rotation = null, Node? parentOverride = null) => isLoop
        ? CreateAndPlayLoopingEffect(loopAll, position, rotation, parentOverride)
        : CreateAndPlayEffectNonLooping(position, rotation, parentOverride);

    /// <summary>For settings that many share: they do not keep the last one's place.</summary>
    public EffectHandler? CreateAndPlayEffectAt(Node place)
    {
        parent = place;
        var created = CreateAndPlayEffect();
        parent = null;
        return created;
    }

    public EffectHandler? CreateAndPlayLoopingEffect(
        bool isAllLoop, Vector3? position = null, Quaternion? rotation = null, Node? parentOverride = null)
    {
        var created = CreateEffect(position, rotation, parentOverride);
        created?.Clear();
        if (delay <= 0)
            created?.PlayLoopingEffect(isAllLoop);
        else if (created is not null)
            Tweens.Delay(delay, (created, isAllLoop), static late => late.created.PlayLoopingEffect(late.isAllLoop)).LinkToLife(created.Node);
        return created;
    }

    public EffectHandler? CreateAndPlayEffectNonLooping(Vector3? position = null, Quaternion? rotation = null, Node? parentOverride = null)
    {
        var created = CreateEffect(position, rotation, parentOverride);
        created?.Clear();
        if (delay <= 0)
            created?.PlayEffect(isNeedStoreInPool: isStoreInPool);
        else if (created is not null)
            Tweens.Delay(delay, (created, isStoreInPool), static late => late.created.PlayEffect(true, late.isStoreInPool)).LinkToLife(created.Node);
        return created;
    }

    private static EffectHandler? TakeFromPool(ITemplate<EffectHandler> effect, Node parent) =>
        MayBeMade(effect, parent.ToWorldPoint(effect.Sample.LocalPosition)) ? Pool.Take(effect, parent) : null;

    /// <summary>Null when nobody would see it.</summary>
    internal static EffectHandler? TakeFromPool(ITemplate<EffectHandler> effect, Vector3 position, Quaternion rotation) =>
        MayBeMade(effect, position) ? Pool.Take(effect, position, rotation) : null;

    /// <summary>What only counts when it is seen is not made in a game that nobody watches.</summary>
    private static bool MayBeMade(ITemplate<EffectHandler> effect, Vector3 position)
    {
        var authored = effect.Authored;
        if (authored.poolCapacity > 0)
            Pool.Limit(effect, authored.poolCapacity);
        return !authored.shouldSpawnOnlyInScreenBounds || App.IsDrawn && Cameras.IsOnScreen(position);
    }
}
