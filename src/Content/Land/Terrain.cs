namespace Content;

/// <summary>
/// The lie of the land, worked out once from its plan. Ground on which anybody fights is flat at height 0;
/// beyond it, hills rise in steps and water lies in hollows.
/// </summary>
public sealed class Terrain
{
    public const float WaterLevel = -0.34f;

    /// <summary>Height of one step of a hill.</summary>
    public const float Step = 1.45f;

    private readonly LandPlan plan;
    private readonly Field road, shore, open, things, height;
    private readonly float worn;

    /// <summary>Of one piece of the land. Where two pieces meet, they agree.</summary>
    /// <param name="corner">the one with the least x and z, in whole metres</param>
    public Terrain(LandPlan plan, Vector2 corner, Vector2 size)
    {
        this.plan = plan;
        worn = plan.Biome.Roads is RoadSurface.Cobbles or RoadSurface.Planks ? 0.35f : 1;
        Corner = corner;
        Size = size;
        road = new Field(Corner, Size, Distances.ToRoads(plan));
        shore = new Field(Corner, Size, Distances.ToWater(plan));
        open = new Field(Corner, Size, Distances.ToOpenGround(plan));
        things = new Field(Corner, Size, Distances.ToThings(plan));
        height = new Field(Corner, Size, Rise);
    }

    /// <summary>The corner with the least x and z.</summary>
    public Vector2 Corner { get; }
    public Vector2 Size { get; }

    public bool Contains(Vector2 at) => at.X >= Corner.X && at.Y >= Corner.Y && at.X < Corner.X + Size.X && at.Y < Corner.Y + Size.Y;

    /// <summary>Its grid, for whoever makes a mesh of it.</summary>
    public Field Heights => height;

    /// <summary>Metres to the edge of the nearest road; below 0 on it. The edge is worn, not drawn with a ruler, but less so on paved roads.</summary>
    public float Road(float x, float z) =>
        road.At(x, z) + ((Noise.At(x * 1.1f, z * 1.1f) - 0.5f) * 0.5f + (Noise.At(x * 3.1f, z * 3.1f) - 0.5f) * 0.16f) * worn;

    /// <summary>Metres to the ground on which the squad can walk; below 0 on it.</summary>
    public float Beyond(float x, float z) => MathF.Max(open.At(x, z), z - plan.Map.Frontier);

    /// <summary>Metres to the nearest water; below 0 in it.</summary>
    public float Shore(float x, float z) => shore.At(x, z) + (Noise.At(x * 0.9f, z * 0.9f) - 0.5f) * 0.5f;

    /// <summary>Metres to the ground that is kept open for the fight; below 0 on it.</summary>
    public float Open(float x, float z) => open.At(x, z);

    public float Height(float x, float z) => height.At(x, z);

    public Vector3 On(float x, float z) => new(x, Height(x, z), z);

    /// <summary>Metres of rise within a metre.</summary>
    public float Steepness(float x, float z)
    {
        const float Near = 0.4f;
        var across = Height(x + Near, z) - Height(x - Near, z);
        var along = Height(x, z + Near) - Height(x, z - Near);
        return MathF.Sqrt(across * across + along * along) / (2 * Near);
    }

    private float Rise(float x, float z)
    {
        var (away, water) = (open.At(x, z), Shore(x, z));
        var (hill, share) = Hill(x, z);
        var slope = float.Lerp(Bank(x, z, away) * Noise.Step(0.2f, 2.2f, things.At(x, z)), hill, share) * Noise.Step(0.4f, 2.2f, away) * Noise.Step(0.8f, 2.6f,
            water);
        var steps = MathF.Max(0, slope / Step);
        var level = MathF.Floor(steps + 0.001f);
        var height = Step * (level + Noise.Step(0.80f, 1, steps - level));
        height += 0.22f * (Noise.Layers(x * 0.25f, z * 0.25f) - 0.3f) * Noise.Step(0.5f, 3, away) * Noise.Step(0, 2, things.At(x, z));
        return float.Lerp(height, -1.5f, Noise.Step(0.55f, -2.6f, water)) - 0.12f * Noise.Step(0.35f, 0, water);
    }

    /// <summary>The land rises away from the fight, here more and there less.</summary>
    private float Bank(float x, float z, float away)
    {
        var wild = Noise.Step(0.36f, 0.62f, Noise.Layers(x * 0.07f + plan.Seed * 17.3f, z * 0.07f));
        wild *= float.Lerp(1, Noise.Step(0.46f, 0.6f, Noise.Layers(x * 0.035f + plan.Seed * 5.1f, z * 0.035f)), Noise.Step(25, 31, MathF.Abs(x))); // plains
        return wild * Math.Clamp(away + 2.5f, 0, 14) * 0.30f + (Noise.Layers(x * 0.25f, z * 0.25f) - 0.5f) * 1.7f;
    }

    /// <summary>The highest hill of the plan at this place, and how much it counts against the bank.</summary>
    private (float Height, float Share) Hill(float x, float z)
    {
        var (highest, share) = (0f, 0f);
        foreach (var rise in plan.Rises)
        {
            var inside = rise.Radius - Vector2.Distance(new Vector2(x, z), new Vector2(rise.X, rise.Z)) + (Noise.Layers(x * 0.5f, z * 0.5f) - 0.5f) * 1.6f;
            highest = MathF.Max(highest, Math.Clamp(inside * 1.3f, 0, rise.Steps * Step));
            share = MathF.Max(share, Noise.Step(-1, 0.5f, inside));
        }
        return (highest, share);
    }
}
