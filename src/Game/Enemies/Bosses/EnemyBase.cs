namespace Game;

/// <summary>The building that ends an attack level. It only stands there, and its guards fall with it.</summary>
public sealed class EnemyBase : Enemy
{
    public List<Enemy> connectedEnemies = [];

    /// <summary>Watches its fall. Off until then.</summary>
    public VirtualCamera? killVirtualCamera;
    public float destroyCameraShakeAmplitude = 3, destroyCameraShakeTime = 0.4f;

    /// <summary>Metres round its middle that are full of ruins and smoke when it has fallen.</summary>
    public float ruinRadius = 4;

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

    /// <summary>Nobody sees one of these places from the other when it has fallen.</summary>
    public bool IsBetween(Vector3 one, Vector3 other)
    {
        var (from, way) = ((Position - one) with { Y = 0 }, (other - one) with { Y = 0 });
        var share = Vector3.Dot(from, way) / way.LengthSquared();
        return share is > 0 and < 1 && (from - way * share).Length() < ruinRadius;
    }

    protected override void Wake()
    {
        base.Wake();
        killVirtualCamera?.Node.SetParent(Node.Parent);
        foreach (var guard in connectedEnemies)
            guard.Get<Collider>()?.IsOn = false;
    }
}
