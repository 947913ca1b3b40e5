namespace Content;

public static partial class Enemies
{
    /// <summary>Lies in the ground until the squad comes near.</summary>
    public static readonly Template<Enemy> AmbushSoldier = new("Enemies/AmbushSoldier", static () =>
    {
        var node = Recruit.Rifleman(Foes.Riflemen);
        var soldier = node.Need<Enemy>();
        var alarm = new TriggerCollisionChecker();
        soldier.isAmbush = true;
        soldier.ambushChecker = alarm;
        soldier.parachutePrefab = null;
        soldier.respawnOffset = -2;
        soldier.respawnFlyDuration = 0.6f;
        soldier.respawnRotationStrength = 0;
        node.Children.Add(new Node("Alarm") { Layer = Layer.LeadZone, Components = { new SphereCollider(6) { IsTrigger = true }, alarm } });
        return node;
    });
}
