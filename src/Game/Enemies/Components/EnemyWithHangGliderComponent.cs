namespace Game;

/// <summary>
/// Its enemy hangs under a glider, out of reach of anything but shots, until the glider breaks. It stands on a node of its own in the air,
/// which carries the model.
/// </summary>
public sealed class EnemyWithHangGliderComponent : EnemyWithDefendEquipmentComponent
{
    public TweenAnimationInfo showDefendEquipmentAnimationInfo = new(), moveEnemyToLandAnimationInfo = new();

    private Vector3 equipmentScale, startLocalPosition;
    private int startLayer;
    private Tween fall;

    /// <summary>He has come down after his glider broke.</summary>
    public event Action<EnemyWithHangGliderComponent>? OnLand;

    public override bool ShouldIgnoreWebTrap => IsEquipped;

    public override void Initialize(Enemy enemy)
    {
        base.Initialize(enemy);
        Equip();
    }

    public override void OnParachuteLand()
    {
        base.OnParachuteLand();
        showDefendEquipmentAnimationInfo.Setup(
            defendEquipment.Node.ScaleTo(equipmentScale, showDefendEquipmentAnimationInfo.Duration), Node);
    }

    public override void Respawn()
    {
        base.Respawn();
        Equip();
    }

    public override void ModelStartHiding()
    {
        base.ModelStartHiding();
        defendEquipment.Node.IsOn = false;
    }

    public override void WebTrapActivated() { }

    protected override void Wake()
    {
        base.Wake();
        equipmentScale = defendEquipment.Node.LocalScale;
        startLocalPosition = Node.LocalPosition;
        startLayer = Node.GetAbove<Enemy>()!.Node.Layer;
    }

    protected override void DefendEquipment_OnKill()
    {
        base.DefendEquipment_OnKill();
        connectedEnemy.EnableGliderAnimation(false);
        connectedEnemy.Node.Layer = startLayer;
        fall = moveEnemyToLandAnimationInfo.Setup(Node.MoveYTo(0, moveEnemyToLandAnimationInfo.Duration), Node)
            .OnDone(this, static landed => landed.OnLand?.Invoke(landed));
    }

    private void Equip()
    {
        fall.Kill();
        Node.LocalPosition = startLocalPosition;
        defendEquipment.Node.LocalScale = Vector3.Zero;
        connectedEnemy.Node.Layer = Layer.BulletCollision;
        connectedEnemy.EnableGliderAnimation(true);
    }
}
