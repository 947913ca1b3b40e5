namespace Game;

/// <summary>Hurts and throws all whom an explosion reaches.</summary>
public readonly record struct Blast()
{
    public required Vector3 Centre { get; init; }

    /// <summary>Metres.</summary>
    public required float Radius { get; init; }
    public required uint Mask { get; init; }

    /// <summary>Colliders beyond these are not seen.</summary>
    public int MostColliders { get; init; } = 20;
    public bool ByBody { get; init; }
    public bool AlsoTriggers { get; init; }

    /// <summary>Has the credit for it.</summary>
    public BaseUnit? Owner { get; init; }
    public float Damage { get; init; }
    public bool IsCritical { get; init; }

    /// <summary>Share of the damage from 0 in the middle to 1 at the edge. Without it everybody takes the whole.</summary>
    public Curve? Falloff { get; init; }

    /// <summary>Null throws nobody.</summary>
    public float? Force { get; init; }

    /// <summary>Of the push under the second balance; nothing for away from the middle.</summary>
    public Vector3 Direction { get; init; }

    /// <summary>Under the second balance, too, each one is pushed his own way out of the middle, and the whole force reaches him.</summary>
    public bool IsOutward { get; init; }

    public void Strike()
    {
        using var reached = Reached.Around(Centre, Radius, Mask, MostColliders, ByBody, AlsoTriggers);
        foreach (var victim in reached)
        {
            if (!victim.Exists())
                continue;
            var share = Falloff?.At(Vector3.Distance(Centre, victim.Position) / Radius) ?? 1;
            victim.Affected.BulletCollided(Owner, share * Damage, IsCritical);
            if (Force is { } force)
                victim.Affected.Explode(force, IsOutward ? (victim.Position - Centre).ToDirection() : Direction, Centre, Radius, false);
        }
    }
}
