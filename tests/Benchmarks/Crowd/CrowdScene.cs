/*
 * Builds a field of moving capsules, boxes and ray-cast shots from fixed formulas, without random
 * numbers, and drives it one physics step at a time. Open resets the app, sets the layers and adds
 * the scene, whose Wake places everything; from then on PhysicsStep steers the walkers, looks for
 * their nearest defenders and moves the shots on. Remember has to run before a step and TakeCensus
 * after it, since the census measures speed between the two. Steps and censuses both add to the
 * shared Counts, and the arrays for walkers, goals, targets and earlier places share one index per
 * walker.
 */
namespace Benchmarks;

/// <summary>
/// 200 walkers on a loop between 40 boxes, who ask for their nearest defender, and 300 bullets flying among them as rays:
/// about what a full battle asks of the physics, with rules so exact that other engines can run the same race.
/// </summary>
internal sealed class CrowdScene : Component, IPhysicsStep
{
    private const int Ground = 0, Walker = 1, Crate = 2, Defender = 3;
    private const int Walkers = 200, Crates = 40, Bullets = 300, Defenders = 21;
    private const float Radius = 0.35f, Height = 1.8f, Speed = 3, Arrived = 2, Range = 15;
    private const float RayLength = 0.6f;
    private const int RaysPerShot = 100;

    /// <summary>
    /// Shots look for walkers and boxes alone, so the defender in whose middle a shot starts does
    /// not stop it.
    /// </summary>
    private static readonly uint bulletMask = Layers.Mask(Walker, Crate), defenderMask = Layers.Mask(Defender);
    private static readonly Vector3[] waypoints =
        [new(-21, 0, -18), new(0, 0, -12), new(21, 0, -18), new(21, 0, 0), new(21, 0, 18), new(0, 0, 12), new(-21, 0, 18), new(-21, 0, 0)];

    private readonly Body[] walkers = new Body[Walkers];
    private readonly int[] goals = new int[Walkers];
    private readonly Collider?[] targets = new Collider?[Walkers];
    private readonly Vector3[] defenders = new Vector3[Defenders], directions = new Vector3[360], before = new Vector3[Walkers];
    private readonly Shot[] shots = new Shot[Bullets];
    /// <summary>
    /// Has room for all 21 defenders, so a query cannot find more than fits, and is filled anew by
    /// each query instead of being allocated.
    /// </summary>
    private readonly Collider[] seen = new Collider[Defenders];
    private int steps;

    private struct Shot
    {
        /// <summary>
        /// Way is a whole ray and not a unit vector: it is what is cast in one step and also how
        /// far the shot moves after a miss.
        /// </summary>
        public Vector3 Place, Way;
        public int Number, RaysLeft;
    }

    /// <summary>Without it, the walkers stand where they start.</summary>
    public bool Steers { get; init; } = true;

    public CrowdCounts Counts { get; } = new();

    /// <summary>Drifts at 1 m/s and meets nothing: shows that every step was computed.</summary>
    public Body Probe { get; private set; } = null!;

    public static CrowdScene Open(bool steers = true)
    {
        App.Reset(new AppOptions { Seed = 1 });
        Physics.Gravity = new Vector3(0, -9.8f, 0);
        Layers.MeetAll();
        Layers.MeetOnly(Walker, Ground, Walker, Crate);
        // Narrows what MeetAll opened, so it must come after it. With no partner named, defenders
        // block nobody; the query in Ask finds them by their mask.
        Layers.MeetOnly(Defender);
        var scene = new CrowdScene { Steers = steers };
        Scenes.Active.Add(new Node("Crowd") { Components = { scene } });
        return scene;
    }

    protected override void Wake()
    {
        // One metre thick and centred half a metre down, so its top lies at height 0, from which
        // all other heights are reckoned.
        Add(Ground, new Vector3(0, -0.5f, 0), new BoxCollider(60, 1, 60));
        for (var k = 0; k < Crates; k++)
            Add(Crate, CratePlace(k), new BoxCollider(2, 1.5f, 2));
        for (var d = 0; d < Defenders; d++)
        {
            // Three rows of seven: d = 9 is column 2 of row 1, so x = -5 and z = -2.
            defenders[d] = new Vector3(-15 + 5 * (d % 7), Height / 2, -6 + 4 * (d / 7));
            Add(Defender, defenders[d], new CapsuleCollider(Radius, Height) { Centre = Vector3.Zero });
        }
        for (var i = 0; i < Walkers; i++)
        {
            Vector3 from = waypoints[i % 8], way = waypoints[(i + 1) % 8] - from;
            // The leg turned by a right angle in the plane; because the waypoints are listed in
            // this order, it points away from the middle of the loop.
            var outwards = Vector3.Normalize(new Vector3(way.Z, 0, -way.X));
            var number = i / 8;
            // The 25 walkers of a leg stand at 26ths of it, so none starts on a waypoint, in three
            // lanes 0.7, 1.4 and 2.1 m outside the line. Walker 17 is number 2 on leg 1: it starts
            // 3/26 of the way along, 2.1 m out.
            before[i] = from + way * ((number + 1) / 26f) + outwards * (0.7f * (number % 3 + 1)) + new Vector3(0, Height / 2, 0);
            goals[i] = (i + 1) % 8;
            walkers[i] = new Body { HasGravity = true };
            Add(Walker, before[i], walkers[i], new CapsuleCollider(Radius, Height) { Centre = Vector3.Zero });
        }
        Probe = new Body { Velocity = Vector3.UnitX };
        Add(Ground, new Vector3(0, 100, 0), Probe);
        for (var a = 0; a < directions.Length; a++)
            directions[a] = new Vector3(MathF.Cos(a * MathF.PI / 180), 0, MathF.Sin(a * MathF.PI / 180)) * RayLength;
        for (var b = 0; b < Bullets; b++)
            Shoot(b, 0);
    }

    public void PhysicsStep()
    {
        if (Steers)
            Steer();
        Ask();
        Fly();
        steps++;
    }

    /// <summary>Call before the step whose way the next census measures.</summary>
    public void Remember()
    {
        for (var i = 0; i < Walkers; i++)
            before[i] = walkers[i].Position;
    }

    public void TakeCensus()
    {
        Counts.Censuses++;
        for (var i = 0; i < Walkers; i++)
        {
            var place = Flat(walkers[i].Position);
            // Dividing by the number of walkers makes each census add one mean speed, so the sum
            // needs dividing by the censuses only.
            Counts.SpeedSum += Vector3.Distance(place, Flat(before[i])) / Clock.PhysicsStep / Walkers;
            Counts.Highest = MathF.Max(Counts.Highest, walkers[i].Position.Y);
            // Starting beyond i notes each pair once. Centres 0.69 m apart give a gap of -0.01, an
            // overlap of one centimetre.
            for (var j = i + 1; j < Walkers; j++)
                Counts.NotePair(Vector3.Distance(place, Flat(walkers[j].Position)) - 2 * Radius);
            // Distance from the walker's centre to the box's 2 by 2 m outline, less the radius. A
            // centre inside the outline has distance 0, so the gap never falls below -0.35.
            for (var k = 0; k < Crates; k++)
                Counts.NoteCrate(Vector3.Max(Vector3.Abs(place - Flat(CratePlace(k))) - new Vector3(1, 0, 1), Vector3.Zero).Length() - Radius);
        }
    }

    private void Steer()
    {
        for (var i = 0; i < Walkers; i++)
        {
            var walker = walkers[i];
            var way = Flat(waypoints[goals[i]] - walker.Position);
            if (way.LengthSquared() < Arrived * Arrived)
            {
                goals[i] = (goals[i] + 1) % 8;
                Counts.Reached++;
                way = Flat(waypoints[goals[i]] - walker.Position);
            }
            // The length cannot be 0: it is at least 2 m, or it leads to the next waypoint, which
            // lies 18 m or more from the one just reached.
            way *= Speed / way.Length();
            // Gravity acts through the vertical velocity, so that part is kept; setting it to 0
            // would undo the fall in every step.
            way.Y = walker.Velocity.Y;
            walker.Velocity = way;
        }
    }

    private void Ask()
    {
        // A tenth of the walkers ask in each step: step 23 serves 3, 13, 23 and so on up to 193,
        // and an answer stands for ten steps.
        for (var i = steps % 10; i < Walkers; i += 10)
        {
            var place = walkers[i].Position;
            var nearest = float.MaxValue;
            targets[i] = null;
            foreach (var defender in seen.AsSpan(0, Physics.Overlap(place, Range, defenderMask, seen)))
            {
                // Squares are enough to compare; the root is taken once, for the winner. Of two
                // equally near, the first found stays.
                var distance = Vector3.DistanceSquared(defender.Node.Position, place);
                if (distance >= nearest)
                    continue;
                nearest = distance;
                targets[i] = defender;
            }
            Counts.Asked++;
            if (targets[i] is null)
                continue;
            Counts.Answered++;
            Counts.DistanceSum += MathF.Sqrt(nearest);
        }
    }

    private void Fly()
    {
        for (var b = 0; b < Bullets; b++)
        {
            ref var shot = ref shots[b];
            if (Physics.Cast(new Ray(shot.Place, shot.Way) { MeetsStart = true }, bulletMask, out var hit))
            {
                if (hit.Collider.Layer == Walker)
                    Counts.HitWalkers++;
                else
                    Counts.HitCrates++;
                Shoot(b, shot.Number + 1);
            }
            else if (--shot.RaysLeft == 0)
            {
                // Only misses use up rays, so a shot ends here after 100 of them, 60 m from its
                // start.
                Counts.Spent++;
                Shoot(b, shot.Number + 1);
            }
            else
            {
                shot.Place += shot.Way;
            }
        }
    }

    /// <summary>
    /// Slot and shot number alone decide where a shot starts and flies, so a run can be repeated
    /// elsewhere. Slot 5 with number 2 starts at defender 7 and flies at (685 + 122) % 360 = 87
    /// degrees.
    /// </summary>
    private void Shoot(int b, int number) => shots[b] = new Shot
    {
        Place = defenders[(b + number) % Defenders],
        Way = directions[(137 * b + 61 * number) % 360],
        Number = number,
        RaysLeft = RaysPerShot,
    };

    private static void Add(int layer, Vector3 place, params ReadOnlySpan<Component> components)
    {
        var node = new Node { Layer = layer, Position = place };
        node.Components.Add(components);
        Scenes.Active.Add(node);
    }

    /// <summary>
    /// Five rows of eight, lifted by half their height to rest on the ground: k = 10 gives x =
    /// -10.5 and z = -12.
    /// </summary>
    private static Vector3 CratePlace(int k) => new(-24.5f + 7 * (k % 8), 0.75f, -24 + 12 * (k / 8));

    private static Vector3 Flat(Vector3 place) => place with { Y = 0 };
}
