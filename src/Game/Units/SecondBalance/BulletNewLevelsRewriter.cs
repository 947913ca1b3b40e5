namespace Game;

public sealed class BulletNewLevelsRewriter : NewLevelsRewriter
{
    public required ITemplate<Bullet> bullet;
    public required float explosionForce;

    /// <summary>The template itself: all later bullets push so.</summary>
    public override void Rewrite(Node caller) => bullet.Authored.explosionForce = explosionForce;
}
