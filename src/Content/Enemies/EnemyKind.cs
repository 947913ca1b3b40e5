using System.Collections;

namespace Content;

/// <summary>
/// All of one kind of enemy: how it looks, what it can do, what it is made of, and how waves bring it.
/// Whatever stands in <see cref="Foes"/> is found by waves, the gallery and the checks.
/// </summary>
public sealed class EnemyKind(string name, EnemyUnitType type) : Foe, IEnumerable<IAsset>
{
    /// <summary>Between two ranks of a formation.</summary>
    private const float RankMetres = 2.6f;

    /// <summary>For somebody on two legs: his clothes make his figure.</summary>
    public Outfit Look { init => Figure = Troop.Make($"Enemies/{name}", value); }

    /// <summary>For somebody with a body or moves of his own. Machines bring theirs with them.</summary>
    public Figure Figure { get; init; } = null!;

    public required Strength Strength { get; init; }

    /// <summary>The share of a push that moves it: giants stand where riflemen fly.</summary>
    public float Lightness { get; init; } = 1;

    public required Func<EnemyKind, Node> Recipe { private get; init; }

    public Template<Enemy> Template => field ??= new($"Enemies/{name}", Build);
    public override ITemplate<BaseUnit> Unit => Template;
    public override float RankGap => RankMetres / (Strength.Speed / Clock.PhysicsStep);

    public IEnumerator<IAsset> GetEnumerator()
    {
        yield return Template;
        if (Figure is not null)
            yield return Figure;
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private Node Build()
    {
        var node = Recipe(this);
        node.Need<Enemy>().characterType = type;
        if (Lightness < 1)
            node.Components.Add(new HeavyUnitComponent { explodeForceMultiplier = Lightness });
        return node;
    }
}
