namespace Game;

/// <summary>
/// The squad at a place that takes something from it. Here alone is decided whether a stop here and now is one for that place: whoever takes asks it, and so
/// does the light that invites. What is lit is what is taken, so that a player can trust his eyes.
/// </summary>
public class Visit
{
    /// <summary>Seconds. Whoever steers on sooner has only changed his thumb or key; nor is anything taken before the light can tell it.</summary>
    private const double LeastStop = 0.15;

    private PointToFollow? squad;
    private Node? place;
    private bool isOpen;

    /// <summary>The last stop that was one for this place, and the moment up to which none was.</summary>
    private double meant, missed;
    private double welcomeSince;

    public bool IsOn => squad is not null;

    /// <summary>The squad has what it came for: it gets nothing more until it has stepped out.</summary>
    public bool IsOver { get; private set; }

    /// <summary>A stop here and now is one for this place. Whoever stands there already has stopped for it.</summary>
    public bool IsWelcome
    {
        get;
        private set
        {
            if (value && !field)
                welcomeSince = Clock.Seconds;
            field = value;
        }
    }

    /// <summary>As the player should see it: whoever is elsewhere can come.</summary>
    public bool IsInviting => squad is null || IsWelcome;

    /// <summary>It stands there, and means this place.</summary>
    public bool HasStopped => IsWelcome && squad is { IsMoving: false } && Clock.Seconds - Math.Max(squad.StoppedAt, welcomeSince) >= LeastStop;

    /// <summary>Where places lie close together, a stop is for the nearest one.</summary>
    private bool IsNearest
    {
        get
        {
            foreach (var other in squad!.Visits)
            {
                if (other.isOpen && other.place!.IsActive && squad.DistanceTo(other.place.Position) < squad.DistanceTo(place!.Position))
                    return false;
            }
            return true;
        }
    }

    /// <summary>Whoever has let go just before, and rolls in, has stopped there, too.</summary>
    /// <param name="awaitedSince">from when on a stop was one for the place, if not from then on</param>
    public void Begin(PointToFollow squad, Node place, double? awaitedSince = null)
    {
        if (this.squad == squad)
            return;
        (this.squad, this.place) = (squad, place);
        squad.Visits.RemoveAll(static visit => !visit.place.Exists());
        squad.Visits.Add(this);
        IsOver = IsWelcome = false;
        (meant, missed) = (-1, Math.Max(0, awaitedSince ?? Clock.Seconds - PointToFollow.RollSeconds));
    }

    public void End()
    {
        squad?.Visits.Remove(this);
        squad = null;
        IsOver = false;
    }

    /// <summary>Whoever stands there now has stopped for something else.</summary>
    public void Miss() => missed = Clock.Seconds;

    /// <summary>There is something new: whoever stands there can have it without stepping out, but has not stopped for it yet.</summary>
    public void Renew()
    {
        IsOver = false;
        Miss();
    }

    /// <summary>Whoever stands there now was told to do so, and need not stop for it again.</summary>
    public void Welcome()
    {
        if (squad is not null)
            (IsOver, meant, missed) = (false, squad.StoppedAt, -1);
    }

    /// <summary>Nothing more is taken until the squad has left.</summary>
    public void Close() => IsOver = true;

    /// <summary>To be called in every frame. Where it comes to rest decides what a stop was for: if not for this place, it never will be.</summary>
    /// <param name="isOpen">there is something to stop for</param>
    /// <param name="isMeant">whoever stops here and now can have stopped for it</param>
    public void Look(bool isOpen, bool isMeant = true)
    {
        this.isOpen = isOpen;
        if (squad is null)
            return;
        var isDecided = !squad.IsMoving && squad.StoppedAt == meant;
        IsWelcome = isOpen && !IsOver && !LevelManager.IsLevelDecided && PlayerController.Instance.AliveFriendlyCharacters.Count > 0
            && (isDecided || isMeant && IsNearest) && (squad.IsMoving || squad.StoppedAt > missed);
        if (squad.IsMoving || squad.IsRollingOut)
            return;
        if (IsWelcome)
            meant = squad.StoppedAt;
        else
            missed = Math.Max(missed, squad.StoppedAt);
    }
}
