namespace Engine;

/// <summary>
/// All that a figure can do. Triggered moves come first; else the first row whose conditions hold is played, so the last one has none.
/// </summary>
public sealed record Moves
{
    /// <summary>Stands as it was built. The last row of every table is a move that needs no reason.</summary>
    public static readonly Moves Still = new() { Body = [new Move(new Clip("Stand", 1, static (float _, ref Pose _) => { }) { Loops = true })] };

    public Move[] Body { get; init; } = [];

    /// <summary>Played over the body's move by the skeleton's upper bones: aiming and recoil over running legs. May choose none.</summary>
    public Move[] Upper { get; init; } = [];

    /// <summary>Degrees by which it leans into each metre a second that it gains, so that it heels in turns. Cars lean the other way.</summary>
    public float Lean { get; init; }

    public IEnumerable<Clip> Clips => Body.Concat(Upper).SelectMany(move => move.Clips).Distinct();

    /// <summary>The same table with other clips in it.</summary>
    public Moves With(Func<Clip, Clip> exchange)
    {
        return this with { Body = [.. Body.Select(Exchange)], Upper = [.. Upper.Select(Exchange)] };

        Move Exchange(Move move) => move with { Clips = [.. move.Clips.Select(exchange)] };
    }
}
