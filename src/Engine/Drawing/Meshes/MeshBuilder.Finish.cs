namespace Engine;

/// <summary>What is done to a whole mesh.</summary>
public sealed partial class MeshBuilder
{
    /// <summary>Lowest and highest corner on each axis.</summary>
    public (Vector3 Low, Vector3 High) Bounds
    {
        get
        {
            var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
            foreach (var corner in Corners)
                (low, high) = (Vector3.Min(low, corner.Position), Vector3.Max(high, corner.Position));
            return (low, high);
        }
    }

    /// <summary>Halves every edge longer than the limit; neighbours agree on the cut, so no cracks open. False if there was none.</summary>
    public bool Split(float limit)
    {
        var halves = new Dictionary<(int, int), int>();
        var old = Triangles.ToArray();
        Triangles.Clear();
        for (var i = 0; i < old.Length; i += 3)
            SplitTriangle(old[i], old[i + 1], old[i + 2], limit, halves);
        return halves.Count > 0;
    }

    private void SplitTriangle(int a, int b, int c, float limit, Dictionary<(int, int), int> halves)
    {
        int ab = Half(a, b), bc = Half(b, c), ca = Half(c, a);
        // Start at a cut edge, so that each pattern needs to be written once.
        if (ab < 0 && bc >= 0)
            (a, b, c, ab, bc, ca) = (b, c, a, bc, ca, ab);
        else if (ca >= 0 && bc < 0)
            (a, b, c, ab, bc, ca) = (c, a, b, ca, ab, bc);
        if (ab < 0)
            Triangles.AddRange([a, b, c]);
        else if (bc < 0)
            Triangles.AddRange([a, ab, c, ab, b, c]);
        else if (ca < 0)
            Triangles.AddRange([ab, b, bc, a, ab, bc, a, bc, c]);
        else
            Triangles.AddRange([a, ab, ca, ab, b, bc, ca, bc, c, ab, bc, ca]);

        int Half(int from, int to)
        {
            if (Vector3.Distance(Corners[from].Position, Corners[to].Position) <= limit)
                return -1;
            var key = from < to ? (from, to) : (to, from);
            if (halves.TryGetValue(key, out var half))
                return half;
            Corner p = Corners[from], q = Corners[to];
            Corners.Add(p with
            {
                Position = (p.Position + q.Position) / 2,
                Normal = Vector3.Normalize(p.Normal + q.Normal),
                Paint = p.Paint.Mix(q.Paint, 0.5f),
                Band = (p.Band + q.Band) / 2,
            });
            return halves[key] = Corners.Count - 1;
        }
    }
}
