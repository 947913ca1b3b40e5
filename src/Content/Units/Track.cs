namespace Content;

/// <summary>Where a wheel has rolled, in the land's own darker colour.</summary>
internal sealed class Track : Component
{
    public Trail Trail { get; } = new() { IsOnGround = true, Seconds = 3.5f, MostPoints = 60, IsLaying = false, Colour = Colour.White.Fade(0) };

    public required float Width { init => Trail.Width = value; }

    /// <summary>On water.</summary>
    public bool IsFoam { get; init; }

    protected override void Start()
    {
        if (IsFoam)
            Trail.Colour = Colour.White.Fade(0.5f);
        else if (Scenes.Find<Land>() is { } land)
            Trail.Colour = land.Plan.Biome.Colours.RoadEdge.Fade(0.7f);
    }
}
