namespace Content;

/// <summary>What is left of a vehicle is black, and smokes until it sinks.</summary>
internal sealed class BurntWreck : EnemyComponent
{
    private static readonly Colour soot = 0x5A4E4C;

    private EffectHandler? smoke;

    public override void Kill()
    {
        Paint(soot);
        smoke ??= FireEffects.BlackSmoke.Create(connectedEnemy.UnitDataBehaviour!.EffectPositionTransform);
        smoke.PlayLoopingEffect(true);
    }

    public override void ModelStartHiding() => smoke?.StopEffect();

    public override void Respawn() => Paint(Colour.White);

    private void Paint(Colour tint) => connectedEnemy.UnitDataBehaviour!.MainMesh!.Look.Tint = tint;
}
