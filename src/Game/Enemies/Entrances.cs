namespace Game;

internal static class Entrances
{
    /// <summary>Appears out of nothing. Its full size is its template's, for its last life may have ended while it grew.</summary>
    public static void GrowIn(this BaseCharacter unit, TweenAnimationInfo info)
    {
        if (unit.Model is not { } model)
            return;
        var size = unit.Node.Template?.Sample.Get<BaseCharacter>()?.Model?.LocalScale ?? Vector3.One;
        Tweens.Kill(model);
        model.LocalScale = Vector3.Zero;
        info.Setup(model.ScaleTo(size, info.Duration), unit.Node);
    }
}
