namespace Content;

public static partial class Enemies
{
    /// <summary>Kinds and places of those who lie in wait, two on one side and three on the other.</summary>
    private static (EnemyKind Kind, float X, float Z)[] Waiting =>
        [(Foes.Riflemen, -4, 1.2f), (Foes.Shotgunners, -3.6f, -1), (Foes.Riflemen, 4, 1.6f), (Foes.Shotgunners, 3.6f, 0), (Foes.Riflemen, 4, -1.6f)];

    /// <summary>They lie in the ground on both sides of a place until the squad walks between them.</summary>
    public static readonly Template<Node> Ambush = new("Enemies/Ambush", static () =>
    {
        const float Alarm = 2.6f;
        var alarm = new TriggerCollisionChecker();
        var node = new Node
        {
            Children = { new Node("Alarm") { Layer = Layer.LeadZone, Components = { new SphereCollider(Alarm) { IsTrigger = true }, alarm } } },
        };
        foreach (var (kind, x, z) in Waiting)
        {
            var soldier = kind.Template.Build();
            soldier.LocalPosition = new Vector3(x, 0, z);
            soldier.LocalRotation = Turning.Towards(new Vector3(-x, 0, -z));
            LieDown(soldier.Need<Enemy>(), alarm);
            node.Children.Add(soldier);
        }
        return node;
    });

    private static void LieDown(Enemy soldier, TriggerCollisionChecker alarm)
    {
        soldier.isAmbush = true;
        soldier.ambushChecker = alarm;
        soldier.parachutePrefab = null;
        soldier.respawnOffset = -2;
        soldier.respawnFlyDuration = 0.6f;
        soldier.respawnRotationStrength = 0;
        (soldier.useFirstShotDelay, soldier.firstShotDelay) = (true, 0.1f);
    }
}
