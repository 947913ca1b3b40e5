/*
 * Moves and animates the figures of a picture by arithmetic alone, with no rules or decisions.
 * Start, where there is one, sets animator flags once, and FrameStep then does the work of a
 * frame. March, Circling and Repeat carry state from frame to frame, while Flight works out its
 * place afresh from the clock.
 */
namespace Benchmarks;

/// <summary>Runs along a road, again and again.</summary>
internal sealed class March(Vector2[] road, float share, float aside) : Component, IFrameStep
{
    private const float Speed = 2, Width = 1.6f;

    private readonly float length = Enumerable.Range(1, road.Length - 1).Sum(i => Vector2.Distance(road[i - 1], road[i]));
    /// <summary>
    /// Negative until the first frame, which puts the figure at its share of the road; after that
    /// the remainder wraps it back to the beginning.
    /// </summary>
    private float metres = -1;

    protected override void Start() => Node.Need<Animator>().SetBool("IsRunning", true);

    void IFrameStep.FrameStep()
    {
        metres = metres < 0 ? share * length : (metres + Speed * Clock.FrameSeconds) % length;
        var left = metres;
        var piece = 1;
        // Walks off whole pieces: with pieces of 10 and 5, 12 metres leaves 2 on the second. The
        // bound keeps the last piece even if rounding leaves too much.
        for (; piece < road.Length - 1 && left > Vector2.Distance(road[piece - 1], road[piece]); piece++)
            left -= Vector2.Distance(road[piece - 1], road[piece]);
        var way = Vector2.Normalize(road[piece] - road[piece - 1]);
        // The added vector is the direction turned a quarter, so aside shifts sideways by its
        // share of Width.
        var at = road[piece - 1] + way * left + new Vector2(way.Y, -way.X) * aside * Width;
        Node.SetPose(new Vector3(at.X, 0, at.Y), Turning.Towards(new Vector3(way.X, 0, way.Y)));
    }
}

/// <summary>Runs in a circle and fires.</summary>
internal sealed class Circling(Vector3 centre, float radius, float degrees) : Component, IFrameStep
{
    private const float Speed = 3;

    protected override void Start()
    {
        var animator = Node.Need<Animator>();
        animator.SetBool("IsRunning", true);
        animator.SetBool("IsInFight", true);
    }

    void IFrameStep.FrameStep()
    {
        // Arc over radius gives radians: at radius 3 this is 1 radian a second, about 57 degrees.
        degrees += float.RadiansToDegrees(Speed / radius * Clock.FrameSeconds);
        Node.Angles = new Vector3(0, degrees, 0);
        // Needs the angles set just above, since Right follows from them.
        Node.Position = centre - Node.Right * radius;
    }
}

/// <summary>Flies on and comes back.</summary>
internal sealed class Flight(Vector3 from, float yaw) : Component, IFrameStep
{
    private const float Speed = 25, Reach = 8;

    void IFrameStep.FrameStep()
    {
        var turn = Turning.FromYaw(yaw);
        // The remainder restarts the flight every 0.32 seconds, which is 8 units at speed 25.
        Node.SetPose(from + Vector3.Transform(Vector3.UnitZ, turn) * (float)(Clock.Seconds * Speed % Reach), turn);
    }
}

/// <summary>Calls for the same move without a pause.</summary>
internal sealed class Busy(Parameter move) : Component, IFrameStep
{
    void IFrameStep.FrameStep() => Node.Need<Animator>().SetTrigger(move);
}

/// <summary>Plays the effect below it each second.</summary>
internal sealed class Repeat(float delay) : Component, IFrameStep
{
    private float left = delay;

    void IFrameStep.FrameStep()
    {
        left -= Clock.FrameSeconds;
        if (left > 0)
            return;
        left = 1;
        Node.GetBelow<Particles>()!.Play();
    }
}
