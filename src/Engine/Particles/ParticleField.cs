namespace Engine;

/// <summary>All systems of particles that stand in the world, for whoever draws it.</summary>
public static class ParticleField
{
    private static readonly List<Particles> all = [];

    static ParticleField() => App.AtReset(all.Clear);

    /// <summary>Adds what a camera with these layers sees to its view.</summary>
    public static void AddTo(Puffs puffs, uint layers)
    {
        foreach (var particles in all)
        {
            if (particles.IsSeen && (layers & 1u << particles.Node.Layer) != 0)
                particles.AddTo(puffs);
        }
    }

    internal static void Add(Particles particles) => all.Add(particles);

    internal static void Remove(Particles particles)
    {
        var last = all.Count - 1;
        var place = all.LastIndexOf(particles);
        if (place < 0)
            return;
        all[place] = all[last];
        all.RemoveAt(last);
    }
}
