namespace Game;

/// <summary>The building that ends an attack level. It only stands there, and its guards fall with it.</summary>
public sealed class EnemyBase : Enemy
{
    public List<Enemy> connectedEnemies = [];

    /// <summary>Watches its fall. Off until then.</summary>
    public VirtualCamera? killVirtualCamera;
    public float destroyCameraShakeAmplitude = 3, destroyCameraShakeTime = 0.4f;

    public VirtualCamera? BaseKillCamera => killVirtualCamera;

    public override void FrameStep() { }

    public override void Kill(BaseUnit? killer)
    {
        base.Kill(killer);
        foreach (var guard in connectedEnemies)
        {
            if (guard.Exists())
                guard.KillInstant();
        }
        CameraController.Instance.ShakeCurrentCamera(destroyCameraShakeTime, destroyCameraShakeAmplitude);
    }

    protected override void Wake()
    {
        base.Wake();
        killVirtualCamera?.Node.SetParent(Node.Parent);
        foreach (var guard in connectedEnemies)
            guard.Get<Collider>()?.IsOn = false;
    }
}
