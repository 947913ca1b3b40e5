namespace Engine;

/// <summary>One row of a figure's table of moves: what is played, and when. Of several clips one is drawn each time.</summary>
public sealed record Move(params Clip[] Clips)
{
    public string Name { get; init; } = Clips[0].Name;

    /// <summary>All of them must hold.</summary>
    public Condition[] When { get; init; } = [];

    /// <summary>A trigger that calls for it. It then plays to its end, unless another one is called for.</summary>
    public Parameter On { get; init; }

    /// <summary>A called move that does not end by itself.</summary>
    public bool Stays { get; init; }

    /// <summary>Seconds in which the last move fades into this one.</summary>
    public float Blend { get; init; } = 0.15f;

    internal bool IsCalled => On.Number != 0;
}
