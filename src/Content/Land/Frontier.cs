using static Content.Paints;

namespace Content;

/// <summary>Poles and a painted line where the enemy's country begins: on each of his roads, the squad turns back there.</summary>
internal static class Frontier
{
    private const float Pole = 0.14f, Dash = 0.42f;

    private static readonly Model buoy = new("Buoy", static m => m.Use(Red).Ball(Vector3.Zero, new Vector3(0.3f, 0.24f, 0.3f), 2)
        .Use(White).Drum(new Vector3(0, 0.1f, 0), 0.16f, 0.2f, sides: 12).Use(Red).Ball(new Vector3(0, 0.34f, 0), new Vector3(0.11f), 2).Shade());

    public static IEnumerable<Node> Build(LandPlan plan)
    {
        var model = new Model("Frontier", mesh => Build(mesh, plan.RoadWidth)) { IsKept = false };
        foreach (var lane in plan.Map.Lanes)
        {
            for (var i = 1; i < lane.Length; i++)
            {
                var (far, near) = (lane[i - 1], lane[i]);
                if (far.Y < plan.Map.Frontier || near.Y >= plan.Map.Frontier)
                    continue;
                var at = Vector2.Lerp(near, far, (plan.Map.Frontier - near.Y) / (far.Y - near.Y));
                yield return new Node("Frontier") { LocalPosition = new Vector3(at.X, 0, at.Y), Components = { new ModelView { Model = model } } };
            }
        }
    }

    /// <summary>A line of buoys where boats turn back.</summary>
    /// <param name="isWater">at this x</param>
    public static IEnumerable<Node> Buoys(float z, Func<float, bool> isWater)
    {
        const float Apart = 0.95f, Afloat = -0.26f;
        for (var i = -25; i <= 25; i++)
        {
            if (isWater(i * Apart))
            {
                yield return new Node("Buoy")
                {
                    LocalPosition = new Vector3(i * Apart, Afloat, z),
                    Components = { new ModelView { Model = buoy }, new Moving { Bobs = new Vector3(0, 0.06f, 0), Beat = 2 + i % 3 * 0.3f } },
                };
            }
        }
    }

    /// <summary>Along x.</summary>
    private static void Build(MeshBuilder m, float width)
    {
        var dashes = (int)(width / Dash / 2) * 2 + 1;
        for (var i = 0; i < dashes; i++)
            m.Use(i % 2 == 0 ? Red : White).Box(new Vector3((i - dashes / 2) * Dash, 0.02f, 0), new Vector3(Dash * 0.92f, 0.03f, 0.2f), 0.01f);
        foreach (var side in Both.Sides)
        {
            var x = side * (width / 2 + 0.45f);
            for (var ring = 0; ring < 5; ring++)
                m.Use(ring % 2 == 0 ? Red : White).Drum(new Vector3(x, ring * 0.34f, 0), Pole, 0.34f, sides: 10);
            m.Use(Black).Ball(new Vector3(x, 1.8f, 0), new Vector3(Pole * 1.5f), 2);
        }
        m.Shade(fine: 0.6f);
    }
}
