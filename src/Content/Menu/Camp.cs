namespace Content;

/// <summary>What lies behind Play: the player's camp on a floating island, under a warm sky.</summary>
internal sealed class Camp(GameMenuController game) : Component
{
    private const float Pitch = 13, Metres = 23, Lens = 27;

    /// <summary>From the ground's middle to the middle of the picture.</summary>
    private const float Raised = 0.4f;

    /// <summary>From there to the sky, as the camera looks.</summary>
    private const float SkyAway = 6.5f;

    private const float LightFromBelow = 0.75f;

    /// <summary>Far from whatever else the menu shows.</summary>
    private static readonly Vector3 place = new(0, 0, 80);

    private static readonly Quaternion view = Turning.FromAngles(new Vector3(Pitch, 0, 0));

    public static Node Build(GameMenuController game)
    {
        var camera = game.mainVirtualCamera = new VirtualCamera { Lens = Lens };
        return new Node("Camp")
        {
            LocalPosition = place, Components = { new Camp(game), new VirtualCameraScale() },
            Children = { new Node("View") { LocalPosition = Along(-Metres), LocalRotation = view, Components = { camera } } },
        };
    }

    protected override void Start()
    {
        if (!App.IsDrawn)
            return;
        var land = Campaign.Find(LevelsSequence.GetCurrentLevelPath())?.Land;
        var biome = land?.Biome ?? Biomes.Summer;
        var beams = Sunbeams.Over(biome);
        Lighting.Current = biome.Light with { Ground = beams.Middle.Rgb * LightFromBelow, Haze = beams.Middle.Rgb }; // the sky is all round
        var sky = beams.Build();
        (sky.LocalPosition, sky.LocalRotation) = (Along(SkyAway), view);
        Node.Children.Add(sky);
        var island = Island.Of(biome).Camp.Build();
        island.Components.Add(new Moving { Bobs = new Vector3(0, 0.05f, 0), Beat = 5 });
        island.Components.Add(new SquadAtRest(game, biome.Weather));
        if (land is not null)
            island.Children.Add(Island.Landmark(land));
        Node.Children.Add(island);
    }

    private static Vector3 Along(float metres) => new Vector3(0, Raised, 0) + Vector3.Transform(Vector3.UnitZ * metres, view);
}
