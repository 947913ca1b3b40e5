using System.Collections;

namespace Content;

/// <summary>
/// One kind of soldier: what makes him special, and his template for each weather. What he can do at which level stands on his card.
/// </summary>
public sealed record SoldierKind(PlayerUnitType Type) : IEnumerable<IAsset>
{
    public static readonly WeatherType[] Weathers = [WeatherType.Default, WeatherType.Winter, WeatherType.Desert];

    private readonly Dictionary<WeatherType, Template<FollowerPlayer>> templates = [];

    public required Func<WeatherType, Figure> Figure { get; init; }

    /// <summary>Goes on the muzzle, whose node it is given.</summary>
    public required Func<Node, BaseBulletController> Weapon { get; init; }

    /// <summary>Seen and heard at each shot.</summary>
    public required Template<EffectHandler> Flash { get; init; }

    /// <summary>Metres.</summary>
    public required float Sight { get; init; }

    /// <summary>Metres from where he stands when he fires: a third more than he sees, as targets run away.</summary>
    public float BulletRange { get; init; }

    /// <summary>Shots a second, far more than his card gives him.</summary>
    public required float RushFireRate { get; init; }

    /// <summary>Degrees by which a shot may miss to either side.</summary>
    public float Scatter { get; init; } = 3;

    /// <summary>Takes down the one he has begun to shoot at before he turns to another.</summary>
    public bool IsStubborn { get; init; }

    /// <summary>From his death to his parachute.</summary>
    public float RespawnSeconds { get; init; } = 6;

    /// <summary>Blasts hardly move him, and ice breaks under him.</summary>
    public bool IsHeavy { get; init; }

    /// <summary>His body, if it is a special one.</summary>
    public Func<FollowerPlayer> Unit { get; init; } = static () => new FollowerPlayer();

    /// <summary>Whatever else is different about him.</summary>
    public Action<FollowerPlayer> Trait { get; init; } = static _ => { };

    public Template<FollowerPlayer> In(WeatherType weather)
    {
        if (!templates.TryGetValue(weather, out var template))
            templates[weather] = template = new Template<FollowerPlayer>($"Soldiers/{weather}/{Type}", () => SoldierTemplate.BuildMember(this, weather));
        return template;
    }

    public IEnumerator<IAsset> GetEnumerator() => Weathers.Select(In).GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
