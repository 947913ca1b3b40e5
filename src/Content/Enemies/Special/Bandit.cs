namespace Content;

public static partial class Enemies
{
    /// <summary>Comes for a word first. Whoever then stays near him while they fight is burnt.</summary>
    public static readonly Template<EnemyBandit> Bandit = new("Enemies/Bandit", static () =>
    {
        const float Radius = 3;
        var pop = Appearing.Grow();
        var threat = new Panel(Panels.Red with { Radius = 50 })
        {
            Rect = new Rect(130, 130), Components = { pop }, Children = { new Image(Icons.Skull) { Rect = new Rect(96, 96) } },
        };
        var bandit = new EnemyBandit { dialogueBarAnimation = pop };
        var heat = Recruit.Attached(EnemyEffects.Heat);
        var node = Recruit.OnFoot(bandit, Foes.Riflemen, new BulletController { bulletPrefab = EnemyShots.Bullet }, MuzzleEffects.EnemyRifle,
            new EnemyDamagingZoneComponent { damage = 8, damageInterval = 0.5f, radius = Radius, zoneEffect = heat });
        node.Children.Add(heat.Node);
        node.Children.Add(new Signboard("Threat", new Vector3(0, 2.9f, 0), new Vector2(180, 180), threat).Node);
        return node;
    });
}
