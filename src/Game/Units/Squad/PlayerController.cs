namespace Game;

/// <summary>
/// The player's squad: a lead point that the joystick steers, and members who keep their places around it.
/// It also holds the switches of the whole level, and walks along with the lead point.
/// </summary>
public sealed partial class PlayerController : Singleton<PlayerController>, IFrameStep
{
    /// <summary>Off, no unit takes damage: neither ours nor theirs.</summary>
    public bool canReceiveDamage;

    /// <summary>The levels for which the squad is made from this template.</summary>
    public ModeType[] levelTypes = [ModeType.FarmMode, ModeType.TowerDefenceMode];
    public CharactersInfo? charactersInfo;
    public ITemplate<PointToFollow>? singlePlayer;

    /// <summary>The lead point's, in newtons a second.</summary>
    public float playersSpeed;

    private readonly List<FollowerPlayer> playerFollowers = [];
    private readonly List<BaseUnit> aliveFriendlyCharacters = [];
    private PointToFollow? mainPointToFollow;
    private Node? playerSpawnTransform;
    private CameraController? cameraController;
    private WeatherType currentWeatherType;

    static PlayerController() => App.AtReset(static () => (OnCharactersLanded, OnCharacterRespawned) = (null, null));

    /// <summary>The squad is there, and may move.</summary>
    public static event Action? OnCharactersLanded;

    /// <summary>
    /// Somebody fights for the squad again, or from now on: also what it rides, and a living member who was brought back from afar.
    /// Remove your handlers before you add them.
    /// </summary>
    public static event Action<BasePlayer>? OnCharacterRespawned;

    public bool CanReceiveDamage { get => canReceiveDamage; set => canReceiveDamage = value; }

    /// <summary>Off while the squad gets into a vehicle: neither soldiers nor towers take damage.</summary>
    public bool CanPlayerReceiveDamage { get; set; } = true;

    /// <summary>Off, nobody fires: neither ours nor theirs.</summary>
    public bool CanShot { get; set; } = true;

    public ModeType[] LevelTypes => levelTypes;
    public PointToFollow? MainPointToFollow => mainPointToFollow;

    /// <summary>Dead ones, too, in the order in which they came.</summary>
    public List<FollowerPlayer> AllCharacters => playerFollowers;

    /// <summary>Kept for the frame.</summary>
    public List<BaseUnit> AliveFriendlyCharacters
    {
        get
        {
            if (aliveFriendlyCharacters.Count > 0)
                return aliveFriendlyCharacters;
            foreach (var member in playerFollowers)
            {
                if (member.Exists() && member.IsAlive)
                    aliveFriendlyCharacters.Add(member);
            }
            return aliveFriendlyCharacters;
        }
    }

    /// <summary>Of the lead point, as of the last frame.</summary>
    public Vector3 Position => Node.Position;

    /// <summary>Read with all passing changes, written without.</summary>
    public float MainPointSpeed
    {
        get => mainPointToFollow?.Speed ?? 0;
        set => mainPointToFollow?.BaseSpeed = value;
    }

    /// <summary>Of the living; the origin when there are none.</summary>
    public Vector3 GetCenterPosition()
    {
        var (sum, living) = (Vector3.Zero, AliveFriendlyCharacters);
        foreach (var member in living)
            sum += member.Position;
        return sum / Math.Max(living.Count, 1);
    }

    void IFrameStep.FrameStep()
    {
        if (mainPointToFollow.Exists())
            Node.Position = mainPointToFollow.Node.Position;
        aliveFriendlyCharacters.Clear();
        if (isFlying)
            FlyOn();
    }

    /// <summary>Every member, or nobody, comes back by himself.</summary>
    public void SetFriendlyRespawnEnabled(bool isOn)
    {
        foreach (var member in playerFollowers)
            member.CanRespawn = isOn;
    }

    public void SetFightEnabled(bool isOn)
    {
        foreach (var member in playerFollowers)
            member.SetFightEnabled(isOn);
    }

    /// <summary>Shows or hides the whole squad.</summary>
    public void EnableCharacters(bool isEnabled)
    {
        playerSpawnTransform?.IsOn = isEnabled;
        if (!isEnabled)
            return;
        foreach (var member in playerFollowers)
            member.SetWeather();
    }

    public void TeleportCharacters(Vector3 position)
    {
        mainPointToFollow?.Node.Position = position;
        foreach (var member in playerFollowers)
        {
            if (member.IsAlive)
                member.TeleportateToTargetPosition();
        }
    }

    protected override void Destroyed()
    {
        View.Changed -= FillWinPicture;
        Tweens.Kill(danceAnimationId);
    }
}
