namespace Content;

public static partial class Enemies
{
    /// <summary>The fortress of an attack level, with guards who fall with it.</summary>
    public static readonly Template<EnemyBase> Fortress = new("Enemies/Fortress", static () =>
    {
        const float Width = 2.2f;
        var machine = new Machine(EnemyCampFigures.Base, 5.3f, 2.5f);
        var camera = new Node("FallCamera")
        {
            LocalPosition = new Vector3(0, 14, 16), LocalAngles = new Vector3(38, 180, 0),
            Components = { new VirtualCamera { Lens = 46, IsOn = false, Priority = 100 }, new VirtualCameraScale() },
        };
        var fortress = machine.Lead(new EnemyBase { isNeedMove = false, killVirtualCamera = camera.Need<VirtualCamera>() });
        var node = Recruit.Enlist(fortress, new Strength(5000, 0, 0, 0, 0, 0, 0), machine.Model, Layer.Enemy, new CapsuleCollider(2.6f, 5.2f),
            new DyingMove(), new BurntWreck());
        fortress.healthSettings.isNeedDestroy = false;
        fortress.deathEffectPrefab = BlastEffects.ExplosionBoss;
        node.Need<Body>().IsKinematic = true;
        node.Children.Add(camera);
        for (var i = 0; i < 4; i++)
        {
            var guard = Recruit.Rifleman(Foes.Riflemen);
            guard.LocalPosition = new Vector3((i - 1.5f) * Width, 0, 3.4f);
            fortress.connectedEnemies.Add(guard.Need<Enemy>());
            node.Children.Add(guard);
        }
        return node;
    });
}
