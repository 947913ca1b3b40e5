using System.Collections;

namespace Content;

/// <summary>
/// One kind of soldier: what makes him special, and his template for each weather. Damage, health and the rest of his values come from his card.
/// </summary>
public sealed record SoldierKind(PlayerUnitType Type) : IEnumerable<IAsset>
{
    public static readonly WeatherType[] Weathers = [WeatherType.Default, WeatherType.Winter, WeatherType.Desert];

    private readonly Dictionary<WeatherType, Template<FollowerPlayer>> templates = [];

    public required Func<WeatherType, Figure> Figure { get; init; }

    /// <summary>Seen and heard at each shot.</summary>
    public required Template<EffectHandler> Flash { get; init; }

    /// <summary>Metres.</summary>
    public required float SightRadius { get; init; }

    /// <summary>Metres from where he stands when he fires: a third more than he sees, as targets run away.</summary>
    public float BulletRange { get; init; }

    /// <summary>Shots a second in a rush: three times as many, unless said otherwise.</summary>
    public float RushFireRate { get; init; }

    /// <summary>Takes the one he has begun to shoot at down before he turns to another.</summary>
    public bool IsStubborn { get; init; }
    public float RespawnSeconds { get; init; } = 6;

    public Template<FollowerPlayer> In(WeatherType weather)
    {
        if (!templates.TryGetValue(weather, out var template))
            templates[weather] = template = new Template<FollowerPlayer>($"Soldiers/{weather}/{Type}", () => Build(weather));
        return template;
    }

    public IEnumerator<IAsset> GetEnumerator() => Weathers.Select(In).GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private Node Build(WeatherType weather)
    {
        var figure = Figure(weather);
        var first = SoldierCards.FirstOf(Type);
        var fighter = new Fighter(figure, Flash, HealthBars.Squad);
        var sight = new PlayerActivator { dontChangeEnemyBeforeKill = IsStubborn };
        var soldier = fighter.Lead(new FollowerPlayer
        {
            characterType = Type, weatherType = weather, playerActivator = sight, parachutePrefab = Parachutes.Squad,
            speed = 500, distanceToMove = 0.15f, maxGravityApplyDistance = 0.1f,
            healthSettings = new HealthSettings { healthPoints = first.Health, healDelay = 3, healingTime = 5, respawnTime = RespawnSeconds },
            fireRate = first.ShotsPerSecond, fireVariation = 0.15f, bulletDamage = first.Damage, bulletRange = BulletRange,
            criticalChance = first.CriticalChance, criticalDamageCoefficient = 2,
        });
        return new Node
        {
            Layer = Layer.Squad,
            Components = { new Body { Drag = 20, IsBlended = true }, new CapsuleCollider(0.35f, 1.8f), soldier, new FootRing(soldier) },
            Children =
            {
                fighter.Model,
                new Node("Targeting") { Layer = Layer.SquadSight, Components = { new SphereCollider(SightRadius) { IsTrigger = true }, sight } },
            },
        };
    }
}
