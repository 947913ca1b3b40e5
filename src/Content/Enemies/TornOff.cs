namespace Content;

/// <summary>Guns that are gone when their bearer falls, and there again with the next one.</summary>
internal sealed class TornOff(List<GunBulletController> guns) : EnemyComponent
{
    public override void Kill() => Switch(false);

    public override void Respawn() => Switch(true);

    private void Switch(bool isOn)
    {
        foreach (var gun in guns)
            gun.Node.IsOn = isOn;
    }
}
