using System.Collections;

namespace Content;

/// <summary>
/// All of one kind of soldier: how he looks, what he can do, and what his card brings. Whatever stands in <see cref="SoldierKinds"/>
/// is found by the squad, the balance, the gallery and the checks; his name stands with the texts.
/// </summary>
public sealed record SoldierKind(PlayerUnitType Type) : IEnumerable<IAsset>
{
    public static readonly WeatherType[] Weathers = [WeatherType.Default, WeatherType.Winter, WeatherType.Desert];

    private readonly Dictionary<WeatherType, Template<FollowerPlayer>> templates = [];

    /// <summary>His clothes make his figures.</summary>
    public Outfit Look { init => Figures = new WeatherFigures("Soldiers", $"{Type}", value); }

    /// <summary>For somebody with a body of his own.</summary>
    public WeatherFigures Figures { get; init; } = null!;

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

    public required FirstLevel FirstLevel { get; init; }

    /// <summary>The later he comes to the player, the higher.</summary>
    public required int Priority { get; init; }

    /// <summary>His cards begin at a higher rarity.</summary>
    public bool IsSpecial { get; init; }

    /// <summary>One more with each rarity.</summary>
    public required SkillType[] Skills { get; init; }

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

    public IEnumerator<IAsset> GetEnumerator() => Weathers.Select(In).Concat<IAsset>(Figures).GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
