namespace Content;

/// <summary>Somebody who can be shot at.</summary>
internal sealed class Combatant(bool isFoe, float health) : Component
{
    private const float Flash = 0.4f, FlashSeconds = 0.15f;

    private static readonly List<Combatant> squad = [], foes = [];

    private float left;

    static Combatant() => App.AtReset(static () =>
    {
        squad.Clear();
        foes.Clear();
    });

    public static int Foes => foes.Count;

    public required ModelView View { get; init; }

    public bool IsStanding { get; private set; }

    /// <summary>With the push that threw him down.</summary>
    public event Action<Vector3>? Fallen;

    /// <summary>The closest of the other side.</summary>
    public Combatant? Nearest(float reach)
    {
        var (place, best, nearest) = (Node.Position, reach * reach, (Combatant?)null);
        foreach (var other in isFoe ? squad : foes)
        {
            var distance = Vector3.DistanceSquared(other.Node.Position, place);
            if (distance >= best)
                continue;
            (best, nearest) = (distance, other);
        }
        return nearest;
    }

    public void Hurt(float damage, Vector3 push)
    {
        if (!IsStanding)
            return;
        left -= damage;
        if (isFoe)
            Tweens.Value(View, Flash, 0f, FlashSeconds, static (view, flash) => view.Look.Flash = flash);
        if (left > 0)
            return;
        Leave();
        Fallen?.Invoke(push);
    }

    protected override void Enable()
    {
        left = health;
        IsStanding = true;
        (isFoe ? foes : squad).Add(this);
    }

    protected override void Disable() => Leave();

    private void Leave()
    {
        if (IsStanding)
            (isFoe ? foes : squad).Remove(this);
        IsStanding = false;
    }
}
