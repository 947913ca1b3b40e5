using System.Collections;

namespace Content;

/// <summary>
/// All of one kind of tower: how it looks, what it costs and can do, and what its stars and skills bring. Whatever stands in
/// <see cref="TowerKinds"/> is found by levels, the balance, the menu, the gallery and the checks; its name stands with the texts.
/// </summary>
public sealed class TowerKind(TowerUnitType type) : IEnumerable<IAsset>
{
    /// <summary>The fourth star is given for an advertisement. Only a tower that was lost and built again pays steel for it.</summary>
    private const float FourthStar = 1.6f;

    /// <summary>Metres, with his hat.</summary>
    private const float Soldier = 2;

    public TowerUnitType Type => type;

    public required TowerLook Look { init => Figure = value.Make($"Towers/{type}"); }
    public Figure Figure { get; private init; } = null!;

    /// <summary>The feet of whoever serves it from above.</summary>
    public Vector3? CrewAt { get; init; }

    /// <summary>One of its crew without whom its portrait would show an empty platform.</summary>
    public Figure? Watchman { get; init; }

    /// <summary>Metres by which its signs hang higher, so that they do not hide how it shoots.</summary>
    public float FlashAbove { get; init; }

    /// <summary>The highest ones must stand back in the menu, or they would not fit under their names.</summary>
    public float ScaleInMenu { get; init; } = 1;

    /// <summary>For the stars 1 to 3.</summary>
    public required int[] Steel { get; init; }

    /// <summary>In steel, one for each star.</summary>
    public int[] Prices => [.. Steel, (int)(Steel[^1] * FourthStar)];

    /// <summary>Seen from farther away in the menu.</summary>
    public bool IsHigh { get; init; }

    public required FirstStar FirstStar { get; init; }

    public Stars Stars { get; init; } = Stars.Plain;

    /// <summary>From this star on it fires <see cref="Heavy"/>.</summary>
    internal const int StarOfHeavyShots = 3;

    /// <summary>Only for the eye: the star itself makes it stronger.</summary>
    public ITemplate<BaseBullet>? Heavy { get; init; }

    /// <summary>What it fires with its last star, and how that flashes. Only for the eye: it does what the plain one does.</summary>
    public (ITemplate<BaseBullet> Bullet, ITemplate<EffectHandler> Flash)? Golden { get; init; }

    /// <summary>They would change nothing about its shots.</summary>
    public SkillType[] VainSkills { get; init; } = [];

    /// <summary>Not across it: it shoots too far for that.</summary>
    public bool LooksUpTheLane { get; init; }

    /// <summary>Runs its build spot, if that is a special one.</summary>
    public Func<UpgradedTowerController> Builder { get; init; } = static () => new UpgradedTowerController();

    public required Func<TowerKind, Node> Recipe { private get; init; }

    public Template<BaseUnit> Unit => field ??= new($"Towers/{type}", () => Recipe(this));
    public Template<UpgradedTowerController> Spot => field ??= new($"Spots/{type}", () => TowerSpots.Build(this));

    /// <summary>As it is seen before it stands, and in the menu.</summary>
    public Template<VisualObject> Ghost => field ??= new($"Ghosts/{type}", () => TowerGhosts.Build(Figure));

    /// <summary>
    /// Metres to where signs hide neither its top, nor the head of whoever stands on it, nor the muzzle of a gun that points up the screen:
    /// seen from above, what is farther away is about as much higher, and the signs hang a little higher still.
    /// </summary>
    public float ClearAbove => FlashAbove + MathF.Max(
        CrewAt is { } feet ? feet.Y + Soldier : Figure.Model.Bounds.High.Y + 0.3f, Figure.Muzzle.Y + Figure.Muzzle.Z - 0.1f);

    public IEnumerator<IAsset> GetEnumerator() => ((IEnumerable<IAsset>)[Figure, Unit, Spot, Ghost]).GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
