namespace Game;

/// <summary>
/// The squad at a place that takes something from it. Here alone is decided whether a stop here and now is one for that place: whoever takes asks it, and so
/// does the light that invites. What is lit is what is taken, so that a player can trust his eyes.
/// </summary>
public class Visit
{
    /// <summary>
    /// Seconds. Whoever steers on sooner has only changed his thumb or key, or dodged in a fight, where he also sees the light later; for nothing is taken
    /// before that can tell it.
    /// </summary>
    private const double LeastStop = 0.4, LeastStopInFight = 0.8;

    /// <summary>Metres by which one of two places must be nearer: whoever stands between them means neither.</summary>
    private const float Clearly = 0.35f;

    private PointToFollow? squad;
    private Node? place;

    /// <summary>The squad could want something here, even if it has to step out first: then no neighbour is meant either.</summary>
    private bool isWanted;

    /// <summary>The last stop; the last one that was for this place; and the moment up to which none was.</summary>
    private double last, meant, missed;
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
    public bool HasStopped => IsStanding
        && Clock.Seconds - Math.Max(squad!.StoppedAt, welcomeSince) >= (LevelManager.IsWaveRunning ? LeastStopInFight : LeastStop);

    protected bool IsStanding => IsWelcome && squad is { IsMoving: false };

    /// <summary>Where places lie close together, a stop is for the one that is clearly nearer, and for no other afterwards.</summary>
    private bool IsNearest
    {
        get
        {
            foreach (var other in squad!.Visits)
            {
                var isWanted = other.isWanted || other.meant > 0 && other.meant == squad.StoppedAt;
                if (isWanted && other.place != place && other.place!.IsActive
                    && squad.DistanceTo(other.place.Position) < squad.DistanceTo(place!.Position) + Clearly)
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
        isWanted = IsOver = IsWelcome = false;
        (last, meant, missed) = (-1, -1, Math.Max(0, awaitedSince ?? Clock.Seconds - PointToFollow.RollSeconds));
    }

    public void End()
    {
        squad?.Visits.Remove(this);
        squad = null;
        IsOver = IsWelcome = false;
    }

    /// <summary>Whoever stands there now has stopped for something else.</summary>
    public void Miss() => missed = Clock.Seconds;

    /// <summary>There is something new: whoever stands there can have it without stepping out, but has not stopped for it yet.</summary>
    public void Renew()
    {
        IsOver = IsWelcome = false;
        Miss();
    }

    /// <summary>Whoever stands there now was told to do so, and need not stop for it again.</summary>
    public void Welcome()
    {
        if (squad is not null)
            (IsOver, meant, missed) = (false, squad.StoppedAt, -1);
    }

    /// <summary>It takes already: the last stop was for this place, wherever the squad still rolls.</summary>
    public void Settle() => meant = last;

    /// <summary>The squad has got something for its last stop. Nothing more is taken until it has left.</summary>
    public void Close() => (IsOver, isWanted, meant) = (true, false, last);

    /// <summary>To be called in every frame. Where it comes to rest decides what a stop was for: if not for this place, it never will be.</summary>
    /// <param name="isOpen">there is something to stop for</param>
    /// <param name="isMeant">whoever stops here and now can have stopped for it</param>
    public void Look(bool isOpen, bool isMeant = true)
    {
        if (squad is null)
            return;
        isWanted = isOpen && isMeant;
        isOpen &= !IsOver && !LevelManager.IsLevelDecided && PlayerController.Instance.AliveFriendlyCharacters.Count > 0;
        if (squad.IsMoving)
        {
            IsWelcome = isOpen && isMeant && IsNearest;
            return;
        }
        last = squad.StoppedAt;
        IsWelcome = isOpen && last > missed && (last == meant || isMeant && IsNearest);
        if (squad.IsRollingOut)
            return;
        if (IsWelcome)
            meant = last;
        else
            missed = Math.Max(missed, last);
    }
}
