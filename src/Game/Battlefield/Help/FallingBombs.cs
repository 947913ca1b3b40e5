namespace Game;

public static class FallingBombs
{
    /// <summary>A bomb that nobody has fired falls straight down. Use its template for nothing else: it keeps falling without an owner.</summary>
    public static Bullet Drop(this ITemplate<Bullet> template, Vector3 from, float damage, Node? parent = null, bool isNeedHaptic = false)
    {
        var bomb = Pool.Take(template, from, template.Sample.LocalRotation, parent);
        bomb.Initialize(null, false, isNeedHaptic);
        bomb.Fire(-Vector3.UnitY, damage, null, 0);
        bomb.IsWithOwner = false;
        return bomb;
    }
}
