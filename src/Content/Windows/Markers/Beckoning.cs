namespace Content;

/// <summary>
/// An arrow over something that waits for the squad. It is seen between the waves, and not before the lessons are over, which have arrows of their own;
/// nor does it hide the price of something else.
/// </summary>
internal sealed class Beckoning(Func<bool> isWorthAVisit, bool isForNeighbours) : KeptClear, ILateStep
{
    private const float GrowsPerSecond = 5;

    private static long lastSeen;

    private float size;
    private ModelView view = null!;

    static Beckoning() => App.AtReset(static () => lastSeen = 0);

    /// <summary>The player has one before his eyes.</summary>
    public static bool IsAnySeen => lastSeen > 0 && lastSeen >= Clock.FrameNumber - 1;

    /// <summary>What the arrow points at.</summary>
    protected override Vector3? SeenAt => size > 0 ? Node.Parent!.Position + Vector3.UnitY : null;

    /// <summary>High enough for the arrow above it.</summary>
    protected override Vector2 Room => new(130, 235);

    private static bool AreLessonsOver => FirstLevelTutorialController.IsTutorialCompleted && LevelTutorialController.IsLevelTutorialCompleted;

    private bool IsTimeForVisits => (isForNeighbours || AreLessonsOver) && LevelManager.IsInstanceExist
        && LevelManager.Instance.CurrentLevel is { IsDecided: false, WaveController.IsWaveRunning: false };

    /// <param name="height">of its tip, in metres</param>
    /// <param name="isForNeighbours">only those see it who have come close by themselves, and so it need not wait for the end of the lessons</param>
    public static Node Over(float height, Model arrow, Func<bool> isWorthAVisit, bool isForNeighbours = false) => new("Beckoning")
    {
        Layer = Layer.Sign, LocalPosition = new Vector3(0, height, 0), LocalScale = Vector3.Zero,
        Components = { new ModelView { Model = arrow }, Endless.Bob(0.14f, 0.9f), new Beckoning(isWorthAVisit, isForNeighbours) },
    };

    void ILateStep.LateStep()
    {
        var isWaiting = IsTimeForVisits && isWorthAVisit();
        if (isWaiting && Cameras.IsOnScreen(Node.Position))
            lastSeen = Clock.FrameNumber;
        var wanted = isWaiting && !Readiness.IsBehindArrow(Node.Position) ? 1 : 0;
        if (size == wanted)
            return;
        var step = GrowsPerSecond * Clock.FrameSeconds;
        size = Math.Clamp(wanted, size - step, size + step);
        Node.LocalScale = new Vector3(size);
        view.IsOn = size > 0;
    }

    /// <summary>However the place is turned, the arrow faces the player.</summary>
    protected override void Start()
    {
        IsOn = App.IsDrawn;
        Node.Rotation = Quaternion.Identity;
        view = Node.Need<ModelView>();
        view.IsOn = false;
    }
}
