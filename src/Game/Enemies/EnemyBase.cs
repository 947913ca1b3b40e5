namespace Game;

/// <summary>The building that ends an attack level.</summary>
public class EnemyBase : Enemy
{
    /// <summary>Watches its fall. Off until then.</summary>
    public VirtualCamera? killVirtualCamera;
}
