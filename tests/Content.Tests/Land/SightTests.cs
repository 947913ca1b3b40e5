namespace Content.Tests;

/// <summary>What stands before whom, for a player who looks down on them from the south.</summary>
public class SightTests
{
    /// <summary>Metres: round a place where one waits, the ground on which the squad stands then, and above the ground, the middle of a soldier.</summary>
    private const float Squad = 2.4f, Waist = 0.8f;

    /// <summary>Of that ground.</summary>
    private const float MostHidden = 0.1f;

    /// <summary>Metres that his sight falls within one.</summary>
    private static readonly float slope = MathF.Tan(float.DegreesToRadians(52));

    public static TheoryData<string> Levels => [.. Campaign.Paths];

    /// <summary>Whoever puts a tree right below a chest or a build spot, or lets one grow there, hears of it here.</summary>
    [Theory, MemberData(nameof(Levels))]
    public void NothingHidesTheSquadWhereItWaits(string path)
    {
        var level = Campaign.Find(path)!;
        var land = level.Ground;
        var terrain = new Terrain(land, new Vector2(-25, -18), new Vector2(50, land.Map.End + 38));
        var standing = new Standing();
        foreach (var thing in land.Things)
            standing.Add(thing.At, thing.Radius);
        var plants = new Planter(land, terrain, standing, new Random(land.Seed)).Grow();
        var hidden = land.Things.SelectMany(static thing => thing.What.Sample.GetAllBelow<ModelView>()
                .SelectMany(view => Behind(view.Model, view.Node.ToWorld * Place(new Vector3(thing.X, 0, thing.Z), thing.Yaw, thing.Scale))))
            .Concat(plants.SelectMany(static plant => Behind(plant.Model, Place(plant.At, plant.Yaw, plant.Scale)))).ToArray();
        var chests = level.Chests.Select(static chest => new Vector2(chest.X, chest.Z))
            .Concat(level.TimedChests.Select(static chest => new Vector2(chest.X, chest.Z)))
            .Concat(level.ChestDrops.Select(static drop => new Vector2(drop.X, drop.Z)));
        var faults = land.Map.Spots.Concat(chests).Select(place => (Place: place, Share: HiddenShare(place)))
            .Where(static found => found.Share > MostHidden).Select(static found => $"{found.Share:0%} at {found.Place}");
        Assert.Equal("", string.Join("; ", faults));

        float HiddenShare(Vector2 place)
        {
            const float Step = 0.3f;
            var near = Array.FindAll(hidden, part => part.IsNear(place, Squad));
            List<bool> ground = [];
            for (var x = -Squad; x <= Squad; x += Step)
            {
                for (var z = -Squad; z <= Squad; z += Step)
                {
                    var at = place + new Vector2(x, z);
                    if (Vector2.Distance(at, place) < Squad && terrain.Open(at.X, at.Y) < 0 && standing.IsFree(at, 0))
                        ground.Add(Array.Exists(near, part => part.Contains(at)));
                }
            }
            return ground.Count(static isHidden => isHidden) / MathF.Max(1, ground.Count);
        }
    }

    private static Matrix4x4 Place(Vector3 at, float yaw, float scale) =>
        Matrix4x4.CreateScale(scale) * Matrix4x4.CreateFromQuaternion(Turning.FromYaw(yaw)) * Matrix4x4.CreateTranslation(at);

    /// <summary>Where it covers whoever stands there, seen from above.</summary>
    private static IEnumerable<Triangle> Behind(Model model, Matrix4x4 place)
    {
        var mesh = model.MeshIn(Detail.Shadow);
        var corners = Array.ConvertAll(mesh.Vertices, corner => Vector3.Transform(corner.Position, place));
        for (var i = 0; i < mesh.Indices.Length; i += 3)
        {
            var (a, b, c) = (corners[mesh.Indices[i]], corners[mesh.Indices[i + 1]], corners[mesh.Indices[i + 2]]);
            if (MathF.Min(a.Y, MathF.Min(b.Y, c.Y)) > Waist)
                yield return new Triangle(Down(a), Down(b), Down(c));
        }

        static Vector2 Down(Vector3 corner) => new(corner.X, corner.Z + (corner.Y - Waist) / slope);
    }

    private readonly record struct Triangle(Vector2 A, Vector2 B, Vector2 C)
    {
        public bool IsNear(Vector2 place, float metres) =>
            Vector2.Distance(place, Vector2.Clamp(place, Vector2.Min(A, Vector2.Min(B, C)), Vector2.Max(A, Vector2.Max(B, C)))) < metres;

        public bool Contains(Vector2 place) => (IsLeft(A, B, place), IsLeft(B, C, place), IsLeft(C, A, place)) is (true, true, true) or (false, false, false);

        private static bool IsLeft(Vector2 from, Vector2 to, Vector2 place) => Vector2.Dot(new Vector2(from.Y - to.Y, to.X - from.X), place - from) > 0;
    }
}
