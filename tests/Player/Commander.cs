namespace Player;

/// <summary>Leads the squad through a battle: fights at a distance, backs off when it hurts, picks up what lies about, and spends it on towers.</summary>
internal sealed partial class Commander(Finger finger, Temper temper, float reaction)
{
    /// <summary>Metres. Most enemies shoot from 6.</summary>
    private const float LikesToFightFrom = 6.8f, Danger = 9, TooNear = 5.5f, SafeFromEnemies = 6.5f, RoomOfBase = 4;

    /// <summary>Of the squad's health, at which it comes back.</summary>
    private const float Well = 0.85f;

    /// <summary>Of each step back.</summary>
    private const float Homewards = 0.6f;

    /// <summary>Seconds for which a hit on the base calls the squad home, and the metres around it in which he looks for whoever did it.</summary>
    private const double Alarm = 5;
    private const float HomeGround = 12;

    /// <summary>In frames.</summary>
    private const int LooksForWindows = 5;

    private const float PayingRoom = 1.95f, PicksUpFrom = 0.5f, OpensFrom = 1.4f;

    /// <summary>Seconds: the longest wait at a place where nothing happens, the longest way there, and until he tries again.</summary>
    private const double WaitsAtPlace = 4, LongestWay = 15, TriesAgain = 60;

    private readonly Walk walk = new(finger);
    private readonly Dictionary<Component, double> givenUp = [];
    private readonly List<BaseUnit> enemies = [];

    /// <summary>Whoever comes from the sides belongs to no wave.</summary>
    private readonly Collider[] raiders = new Collider[24];
    private double nextLook, chosen, arrived, alarmEnds;
    private float baseHealth;
    private bool isFleeing;
    private Aim aim;
    private Component? thing;
    private Vector3 place;

    private enum Aim { Nothing, Stand, Collect, Open, Pay, Mend }

    private static SaveBaseLevel? Level => LevelManager.IsInstanceExist ? LevelManager.Instance.CurrentLevel : null;
    private static int Steel => CurrencyManager.GetCurrency(CurrencyType.Steel, AddingType.Ui);

    /// <summary>Nobody looks as often as pictures come whether a window has opened.</summary>
    private bool CanSteer => Clock.FrameNumber % LooksForWindows == 0 ? canSteer = Finger.CanSteer : canSteer;
    private bool canSteer;

    public void Step()
    {
        if (Level is not { } level || PlayerController.Instance.MainPointToFollow is not { CanMove: true } lead || !CanSteer)
        {
            finger.Lift();
            return;
        }
        if (Clock.Seconds >= nextLook || IsOver(level))
        {
            Look(level, lead.Position);
            nextLook = Clock.Seconds + reaction;
        }
        if (aim != Aim.Nothing && walk.Go(lead.Position, place, Room))
            arrived = Clock.Seconds;
    }

    /// <summary>Nearer, if nobody in his squad sees so far.</summary>
    private static float FightsFrom =>
        MathF.Min(LikesToFightFrom, PlayerController.Instance.AllCharacters.Max(static soldier => soldier.AttackActivator.Radius) - 1);

    private float Room => aim switch { Aim.Pay => PayingRoom, Aim.Collect => PicksUpFrom, Aim.Open => OpensFrom, _ => 0.7f };

    private bool IsOver(SaveBaseLevel level) => aim switch
    {
        Aim.Collect => thing is not Resource lying || !ResourcesStorage.Instance.Resources.Contains(lying),
        Aim.Open => thing is ResourcesBuilding { IsOpened: true } or Volunteer { IsOpened: true },
        Aim.Pay => Price((UpgradedTowerController)thing!) is not { } price || price > Steel,
        _ => false,
    } || thing is not null && walk.IsLost;

    private void Look(SaveBaseLevel level, Vector3 squad)
    {
        if (thing is not null && (walk.IsLost || Clock.Seconds - arrived > WaitsAtPlace || Clock.Seconds - chosen > LongestWay))
            givenUp[thing] = Clock.Seconds;
        enemies.Clear();
        foreach (var unit in level.WaveController.SpawnedInWaveUnits)
        {
            if (unit.Exists() && unit.IsAlive && (Eyes.See(unit.Position) || ShootsAtBase(unit)))
                enemies.Add(unit);
        }
        foreach (var raider in raiders.AsSpan(0, Physics.Overlap(squad, Danger, LayerMask.Foes, raiders)))
        {
            if (raider.Get<Enemy>() is { IsAlive: true } enemy and not EnemyBase && !enemies.Contains(enemy))
                enemies.Add(enemy);
        }
        if (level.WaveController.SpawnedInWaveUnits.Count == 0)
            waveBegan = Clock.Seconds;
        var home = level.MainBase.Node.Position;
        if (level.MainBase.CurrentHealthFactor < baseHealth)
            alarmEnds = Clock.Seconds + Alarm;
        baseHealth = level.MainBase.CurrentHealthFactor;
        if (level.IsDecided && Scenes.Find<LevelFinishHelicopter>() is { } helicopter)
        {
            Stand(helicopter.Node.Position);
            return;
        }
        var nearest = Nearest(squad);
        isFleeing = nearest < Danger && Health < (isFleeing ? Well : temper.BacksOffAt);
        if (isFleeing)
            Stand(squad + AwayFrom(NearestOne(squad)!, squad) * 4);
        else if (Clock.Seconds < alarmEnds && Nearest(home) > HomeGround)
            Stand(home);
        else if (nearest > TooNear && (TryMend(level) || TryPay(level, squad) || TryCollect(squad) || TryOpen(squad)))
            return;
        else if (enemies.Count > 0)
            Fight(level, squad, home);
        else if (Eyes.FindKey("Start wave") is { } start)
            finger.Tap(start);
        else if (!TryAdvance(level, squad))
            Stand(Post(level, out _));
    }

    /// <summary>His shots tell from where they come, also on a narrow screen.</summary>
    private static bool ShootsAtBase(BaseUnit unit) => unit is Enemy { TargetUnit: InGameBase };

    /// <summary>Of the weakest who is still on his feet.</summary>
    private static float Health
    {
        get
        {
            var least = 1f;
            foreach (var member in PlayerController.Instance.AliveFriendlyCharacters)
                least = MathF.Min(least, member.CurrentHealthFactor);
            return least;
        }
    }

    /// <summary>Whoever is nearest to the base is the most dangerous. But nobody runs into those on the way to him.</summary>
    private void Fight(SaveBaseLevel level, Vector3 squad, Vector3 home)
    {
        var goal = NearestOne(squad) is { } near && Vector3.Distance(near.Position, squad) < FightsFrom ? near : NearestOne(home)!;
        var place = goal.Position + AwayFrom(goal, squad) * FightsFrom;
        Stand(IsBeyondPost(level, place, out var post) ? post : place);
    }

    /// <summary>And a little towards home, where the towers are.</summary>
    private static Vector3 AwayFrom(BaseUnit enemy, Vector3 squad) =>
        Vector3.Normalize(Vector3.Normalize(squad - enemy.Position) + Vector3.Normalize(Level!.MainBase.Node.Position - enemy.Position) * Homewards);

    private void Stand(Vector3 place)
    {
        aim = Aim.Stand;
        thing = null;
        this.place = Beside(Level!.MainBase.Node.Position, place);
    }

    /// <summary>Nobody can stand in the base.</summary>
    private static Vector3 Beside(Vector3 home, Vector3 place)
    {
        var beside = place - home;
        return beside.Length() < RoomOfBase ? home + Vector3.Normalize(beside with { Y = 0, Z = beside.Z + 0.1f }) * RoomOfBase : place;
    }

    /// <summary>Metres from there to the nearest enemy in sight.</summary>
    private float Nearest(Vector3 to) => NearestOne(to) is { } enemy ? Vector3.Distance(enemy.Position, to) : float.MaxValue;

    private BaseUnit? NearestOne(Vector3 to)
    {
        var (nearest, least) = ((BaseUnit?)null, float.MaxValue);
        foreach (var enemy in enemies)
        {
            var distance = Vector3.DistanceSquared(enemy.Position, to);
            if (distance < least)
                (nearest, least) = (enemy, distance);
        }
        return nearest;
    }
}
