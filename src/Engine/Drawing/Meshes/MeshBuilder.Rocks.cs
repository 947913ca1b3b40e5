/*
 * Makes boulders by pressing a unit ball flat against random planes and stretching the result to
 * the wanted radii. Rock builds the ball in a second builder, sends each corner through Cut and
 * repeats the triangles here. Points must keep the ball's order, because the triangles' numbers
 * are taken over unchanged.
 */
namespace Engine;

public sealed partial class MeshBuilder
{
    /// <summary>A boulder: a ball cut by random planes, so that it has broad facets with soft edges.</summary>
    public MeshBuilder Rock(Vector3 at, Vector3 radii, int seed, int cuts = 11, int smooth = 4)
    {
        var random = new Random(seed);
        var planes = new Plane[cuts];
        for (var i = 0; i < cuts; i++)
        {
            var normal = new Vector3(random.NextSingle() - 0.5f, random.NextSingle() * 0.9f - 0.25f, random.NextSingle() - 0.5f);
            // D holds the distance from the middle along the normal, 0.62 to 0.82, which is the
            // opposite sign to the usual Plane; Cut subtracts it accordingly.
            planes[i] = new Plane(Vector3.Normalize(normal), 0.62f + random.NextSingle() * 0.2f);
        }
        var ball = new MeshBuilder().Ball(Vector3.Zero, 1, smooth);
        Begin();
        foreach (var corner in ball.Corners)
        {
            var (position, normal) = Cut(corner.Position, corner.Normal, planes);
            // Normals are divided by the radii, so that they stay upright on the stretched
            // surface.
            Point(position * radii, Vector3.Normalize(normal / radii));
        }
        for (var i = 0; i < ball.Triangles.Count; i += 3)
            Face(ball.Triangles[i], ball.Triangles[i + 1], ball.Triangles[i + 2]);
        return End(at);
    }

    /// <summary>Twice, since one cut may push a point over another.</summary>
    private static (Vector3 Position, Vector3 Normal) Cut(Vector3 position, Vector3 normal, ReadOnlySpan<Plane> planes)
    {
        for (var pass = 0; pass < 2; pass++)
        {
            foreach (var plane in planes)
            {
                var over = Vector3.Dot(position, plane.Normal) - plane.D;
                if (over <= 0)
                    continue;
                position -= plane.Normal * over;
                // A quarter of the old normal remains, which keeps facets slightly round.
                normal = Vector3.Normalize(normal * 0.25f + plane.Normal);
            }
        }
        return (position, normal);
    }
}
