namespace Engine;

/// <summary>All systems of particles that stand in the world, for whoever draws it.</summary>
public static class ParticleField
{
    private static readonly List<Particles> all = [];

    static ParticleField() => App.AtReset(static () =>
    {
        foreach (var particles in all)
            particles.FieldPlace = -1;
        all.Clear();
    });

    /// <summary>Adds what a camera with these layers sees to its view.</summary>
    public static void AddTo(Puffs puffs, uint layers)
    {
        foreach (var particles in all)
        {
            if (particles.IsSeen && (layers & 1u << particles.Node.Layer) != 0)
                particles.AddTo(puffs);
        }
    }

    internal static void Add(Particles particles)
    {
        particles.FieldPlace = all.Count;
        all.Add(particles);
    }

    /// <summary>The last one takes the free place.</summary>
    internal static void Remove(Particles particles)
    {
        if (particles.FieldPlace < 0)
            return;
        var last = all[^1];
        (all[particles.FieldPlace], last.FieldPlace) = (last, particles.FieldPlace);
        all.RemoveAt(all.Count - 1);
        particles.FieldPlace = -1;
    }
}
