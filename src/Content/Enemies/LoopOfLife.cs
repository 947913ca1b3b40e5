namespace Content;

/// <summary>Goes on from an enemy's landing to his death: an engine, rotors, a creak.</summary>
internal sealed class LoopOfLife : EnemyComponent
{
    public required Template<EffectHandler> loop;

    private EffectHandler? played;

    public override void OnParachuteLand()
    {
        played ??= loop.Create(connectedEnemy.Model);
        played.PlayLoopingEffect(true);
    }

    public override void Kill() => played?.StopEffect();
}
