using static Content.Paints;

namespace Content;

/// <summary>Wherever a road meets water, planks lead across.</summary>
internal static class Bridges
{
    private const float Step = 0.25f;

    /// <summary>Metres on each side of the enemies' roads: the largest tank is broader than they are.</summary>
    private const float Verge = 0.7f;

    public static IEnumerable<Node> Build(LandPlan plan, Terrain terrain)
    {
        var lanes = plan.Map.Lanes.Select(lane => Distances.RoadOf(plan, lane)).Select(static road => road with { Width = road.Width + 2 * Verge });
        foreach (var road in lanes.Concat(plan.Paths))
        {
            Vector2? start = null, last = null;
            foreach (var place in Places(road))
            {
                var isWet = terrain.Height(place.X, place.Y) < -0.06f && !plan.IsFrozen(place.X, place.Y);
                if (isWet)
                    start ??= last ?? place;
                else if (start is { } from)
                {
                    if (!plan.OwnBridges.Any(own => Vector2.Distance(new Vector2(own.X, own.Z), (from + place) / 2) < own.Radius))
                        yield return Lay(from, place, road.Width, plan.Biome);
                    start = null;
                }
                last = place;
            }
        }
    }

    private static IEnumerable<Vector2> Places(Way road)
    {
        foreach (var (from, to) in road.Stretches())
        {
            var length = Vector2.Distance(from, to);
            for (var way = 0f; way < length; way += Step)
                yield return Vector2.Lerp(from, to, way / length);
        }
    }

    private static Node Lay(Vector2 from, Vector2 to, float width, Biome biome)
    {
        var along = to - from;
        var length = along.Length() + 1.2f;
        var middle = (from + to) / 2;
        return new Node("Bridge")
        {
            LocalPosition = new Vector3(middle.X, 0, middle.Y),
            LocalRotation = Turning.FromYaw(float.RadiansToDegrees(MathF.Atan2(along.X, along.Y))),
            Components = { new ModelView { Model = new Model("Bridge", mesh => Build(mesh, length, width, biome)) { IsKept = false } } },
        };
    }

    /// <summary>Along z, with its planks at the height of the road.</summary>
    public static void Build(MeshBuilder m, float length, float width, Biome biome)
    {
        var planks = (int)(length / 0.42f);
        for (var i = 0; i < planks; i++)
        {
            var z = (i + 0.5f) / planks * length - length / 2;
            m.Use((i * 7 % 3) switch { 0 => Wood, 1 => Wood.Light(0.10f), _ => Wood.Dark(0.08f) })
                .Box(new Vector3(i * 5 % 3 * 0.04f, 0, z), new Vector3(width + 0.3f, 0.12f, length / planks * 0.93f), 0.03f,
                turn: new Vector3(0, i * 11 % 5 - 2, 0));
        }
        var posts = Math.Max(2, (int)MathF.Round(length / 1.6f));
        foreach (var side in (ReadOnlySpan<float>)[-width / 2 - 0.05f, width / 2 + 0.05f])
        {
            m.Use(WoodDark).Box(new Vector3(side, -0.12f, 0), new Vector3(0.24f, 0.26f, length), 0.05f);
            for (var i = 0; i <= posts; i++)
            {
                var z = (i / (float)posts - 0.5f) * (length - 0.3f);
                m.Use(WoodDark).Box(new Vector3(side, 0.05f, z), new Vector3(0.22f, 1.5f, 0.22f), 0.05f, 0.9f)
                    .Use(biome.Colours.Frozen > 0 ? White : Gold).Box(new Vector3(side, 0.80f, z), new Vector3(0.26f, 0.08f, 0.26f), 0.03f);
            }
            m.Use(Wood).Box(new Vector3(side, 0.58f, 0), new Vector3(0.11f, 0.12f, length), 0.04f);
        }
        m.Shade(onGround: false, strength: 0.6f, fine: 0.8f);
    }
}
