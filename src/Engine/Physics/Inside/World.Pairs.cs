namespace Engine;

/// <summary>Which solids meet during a step.</summary>
internal sealed partial class World
{
    /// <summary>So lively must a body be to wake what it touches.</summary>
    private const float WakingUnrest = 9;

    private readonly Pairs pairs = new();
    /// <summary>For whatever two solids are looked at now.</summary>
    private readonly ContactSpot[] spots = new ContactSpot[Meeting.MostSpots];
    /// <summary>Colliders that went off or changed their shape since the last step.</summary>
    private readonly List<int> stale = [];

    /// <summary>Whoever went off takes its pairs along, and what rested on it wakes. Whoever changed is looked at anew.</summary>
    private void TidyPairs()
    {
        if (stale.Count == 0)
            return;
        for (var pair = pairs.Count - 1; pair >= 0; pair--)
        {
            ref var known = ref pairs[pair];
            ref readonly var a = ref Colliders[known.A];
            ref readonly var b = ref Colliders[known.B];
            if (a.WentOff || b.WentOff)
            {
                WakeBoth(known);
                pairs.RemoveAt(pair);
            }
            else if (a.IsRefitted || b.IsRefitted)
            {
                known.LookAgain = 0;
                known.IsFresh = true;
                WakeBoth(known);
            }
        }
        foreach (var number in stale)
            Colliders[number].WentOff = Colliders[number].IsRefitted = false;
        stale.Clear();
    }

    /// <summary>Looks for neighbours of those who outgrew their room.</summary>
    private void FindPairs()
    {
        for (var next = 0; next < movedCount; next++)
        {
            var number = moved[next];
            ref var mover = ref Colliders[number];
            if (!mover.IsShown || mover.IsTrigger)
                continue;
            var met = Layers.MetBy(mover.Layer);
            var count = solids.Find(mover.Room, met, found);
            AddPairs(number, mover, expanses.Find(mover.Room, met, found, count));
        }
        for (var next = 0; next < movedCount; next++)
        {
            ref var mover = ref Colliders[moved[next]];
            mover.HasMoved = false;
            colliderDetails[moved[next]].KnownRoom = mover.Room;
        }
        movedCount = 0;
    }

    private void AddPairs(int number, in ColliderState mover, int count)
    {
        foreach (var other in found.AsSpan(0, count))
        {
            ref readonly var neighbour = ref Colliders[other];
            if (neighbour.Body == mover.Body || (neighbour.HasMoved && other < number))
                continue; // one body, or the other finds this one
            if (colliderDetails[other].KnownRoom.Meets(colliderDetails[number].KnownRoom))
                continue;
            if (!mover.IsIgnoring || !ignored.Contains(Pairs.Key(number, other)))
                pairs.Add(number, other);
        }
    }

    /// <summary>Looks closely at each pair: news for the game, and work for the solver.</summary>
    private void MeetPairs()
    {
        for (var next = 0; next < pairs.Count; next++)
        {
            ref var pair = ref pairs[next];
            if (travels[pair.A].Total + travels[pair.B].Total < pair.LookAgain)
            {
                pair.Rows = 0;
                continue;
            }
            ref var a = ref Colliders[pair.A];
            ref var b = ref Colliders[pair.B];
            if (Bodies[a.Body].IsAsleep && Bodies[b.Body].IsAsleep && !pair.IsFresh)
            {
                pair.Rows = 0;
                continue;
            }
            pair.IsFresh = false;
            if (!a.Room.Meets(b.Room))
            {
                if (pair.IsTouching)
                    Part(pair);
                pairs.RemoveAt(next--);
            }
            else if (Bodies[a.Body].CanTurn || Bodies[b.Body].CanTurn)
            {
                MeetTumbling(ref pair, a, b);
            }
            else
            {
                MeetUpright(ref pair, a, b);
            }
        }
    }

    private void MeetUpright(ref Pair pair, in ColliderState a, in ColliderState b)
    {
        var speed = Motions[b.Body].Velocity - Motions[a.Body].Velocity;
        var reach = travels[pair.A].Coming + travels[pair.B].Coming + Margin;
        var isNear = Meeting.FindClosest(a.Solid, b.Solid, reach, out var spot);
        var gap = isNear ? spot.Gap : reach;
        pair.LookAgain = travels[pair.A].Gone + travels[pair.B].Gone + gap - 2 * Solver.Slack; // until they have come that far
        if (isNear)
            gap += float.MinNative(0, Vector3.Dot(speed, spot.Normal)) * StepSeconds;
        Touch(ref pair, a.Body, b.Body, gap, spot, speed);
        if (isNear && gap <= Solver.Slack && Bodies[a.Body].Give + Bodies[b.Body].Give > 0)
            solver.AddSlide(ref pair, a.Body, b.Body, spot);
        else
            pair.Rows = 0;
    }

    private void MeetTumbling(ref Pair pair, in ColliderState a, in ColliderState b)
    {
        var speed = Motions[b.Body].Velocity - Motions[a.Body].Velocity;
        var reach = travels[pair.A].Coming + travels[pair.B].Coming + Margin;
        var count = Meeting.Find(a.Solid, b.Solid, reach, spots);
        if (count == 0)
        {
            Touch(ref pair, a.Body, b.Body, reach, default, speed);
            pair.Rows = 0;
            return;
        }
        var closest = 0;
        for (var spot = 1; spot < count; spot++)
        {
            if (spots[spot].Gap < spots[closest].Gap)
                closest = spot;
        }
        var gap = spots[closest].Gap + float.MinNative(0, Vector3.Dot(speed, spots[closest].Normal)) * StepSeconds;
        Touch(ref pair, a.Body, b.Body, gap, spots[closest], speed);
        solver.AddContact(ref pair, a.Body, b.Body, spots.AsSpan(0, count));
    }

    /// <summary>Notes whether the two touch at the end of this step, and what follows from it.</summary>
    private void Touch(ref Pair pair, int a, int b, float gap, in ContactSpot spot, in Vector3 speed)
    {
        var isTouching = gap <= (pair.IsTouching ? 2 * Solver.Slack : 0);
        if (gap < -2 * Solver.Slack && !pair.IsTouching)
            WakeBoth(pair); // one has appeared inside the other
        if (isTouching && !pair.IsTouching)
            Tell(new News(NewsKind.Struck, pair.A, pair.B, spot.Point, spot.Normal, speed));
        if (isTouching)
            Stir(a, b);
        else if (pair.IsTouching)
            Part(pair);
        pair.IsTouching = isTouching;
    }

    /// <summary>Those who touch fall asleep together, and a lively one wakes the other.</summary>
    private void Stir(int a, int b)
    {
        ref var one = ref Bodies[a];
        ref var other = ref Bodies[b];
        if (one.IsAsleep != other.IsAsleep)
        {
            var (sleeper, waker) = one.IsAsleep ? (a, b) : (b, a);
            if (Bodies[sleeper].Give > 0 && Unrest(Motions[waker]) > WakingUnrest)
                Wake(sleeper);
        }
        else if (one.Give > 0 && other.Give > 0)
        {
            one.Unrest = other.Unrest = float.MaxNative(one.Unrest, other.Unrest);
        }
    }

    /// <summary>What lay on the other falls now.</summary>
    private void Part(in Pair pair)
    {
        WakeBoth(pair);
        Tell(new News(NewsKind.Parted, pair.A, pair.B));
    }

    private void WakeBoth(in Pair pair)
    {
        Wake(Colliders[pair.A].Body);
        Wake(Colliders[pair.B].Body);
    }
}
