namespace Engine;

/// <summary>What a game is started with. Without a window it runs as fast as it is called.</summary>
public sealed record AppOptions
{
    public int Seed { get; init; } = Environment.TickCount;
    public Store Store { get; init; } = new();

    /// <summary>Set for games without a window, so that their date does not depend on the day.</summary>
    public DateTime? StartDate { get; init; }

    /// <summary>Draws the frame. Null without a window: then nothing is drawn, and poses are made only where a rule reads a bone.</summary>
    public Action? Draw { get; init; }

    /// <summary>Somebody pulls the samples of <see cref="Mixer"/>. If not, every sound answers as usual and none is made.</summary>
    public bool IsHeard { get; init; }
}
