namespace Engine;

/// <summary>Which solids meet during a step.</summary>
internal sealed partial class World
{
    /// <summary>So lively must a body be to wake what it touches.</summary>
    private const float WakingUnrest = 9;

    private readonly Pairs pairs = new();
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
            if (!mover.IsShown)
                continue;
            for (var met = Layers.MetBy(mover.Layer) & usedLayers; met != 0; met &= met - 1)
            {
                var layer = BitOperations.TrailingZeroCount(met);
                AddPairs(number, mover, movers[layer].Find(mover.Room, found));
                if (mover.Body != Fixed)
                    AddPairs(number, mover, obstacles[layer].Find(mover.Room, found));
            }
        }
        for (var next = 0; next < movedCount; next++)
        {
            ref var mover = ref Colliders[moved[next]];
            mover.HasMoved = false;
            mover.KnownRoom = mover.Room;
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
            if (neighbour.KnownRoom.Meets(mover.KnownRoom))
                continue;
            if (!mover.IsIgnoring || !ignored.Contains(Pairs.Key(number, other)))
                pairs.Add(number, other);
        }
    }

    /// <summary>Looks closely at each pair: news for the game, and work for the solver.</summary>
    private void MeetPairs()
    {
        Span<ContactSpot> spots = stackalloc ContactSpot[Meeting.MostSpots];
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
            if (a.Room.Meets(b.Room))
            {
                Meet(ref pair, a, b, spots);
                continue;
            }
            if (pair.IsTouching)
                WakeBoth(pair);
            pairs.RemoveAt(next--);
        }
    }

    private void Meet(ref Pair pair, in ColliderState a, in ColliderState b, Span<ContactSpot> spots)
    {
        ref var one = ref Bodies[a.Body];
        ref var other = ref Bodies[b.Body];
        var speed = Motions[b.Body].Velocity - Motions[a.Body].Velocity;
        var reach = speed.Length() * StepSeconds + Margin;
        var turning = one.CanTurn || other.CanTurn;
        var count = Meeting.Find(a.Solid, b.Solid, reach, spots);
        var closest = 0;
        for (var spot = 1; spot < count; spot++)
        {
            if (spots[spot].Gap < spots[closest].Gap)
                closest = spot;
        }
        var gap = count == 0 ? reach : spots[closest].Gap;
        if (!turning)
            pair.LookAgain = travels[pair.A].Gone + travels[pair.B].Gone + gap - 2 * Solver.Slack; // until they have come that far
        if (count > 0)
            gap += MathF.Min(0, Vector3.Dot(speed, spots[closest].Normal)) * StepSeconds;
        var touching = gap <= (pair.IsTouching ? 2 * Solver.Slack : 0);
        if (touching && !pair.IsTouching)
            Tell(new News(NewsKind.Struck, pair.A, pair.B, spots[closest].Point, spots[closest].Normal, speed));
        if (touching)
            Stir(a.Body, b.Body);
        else if (pair.IsTouching)
            WakeBoth(pair); // what lay on the other falls now
        pair.IsTouching = touching;
        if (count == 0 || one.Give + other.Give == 0 || (!turning && gap > Solver.Slack))
            pair.Rows = 0;
        else if (turning)
            solver.AddContact(ref pair, a.Body, b.Body, one, other, spots[..count], Motions);
        else
            solver.AddSlide(ref pair, a.Body, b.Body, one, other, spots[closest]);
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
            one.Unrest = other.Unrest = MathF.Max(one.Unrest, other.Unrest);
        }
    }

    private void WakeBoth(in Pair pair)
    {
        Wake(Colliders[pair.A].Body);
        Wake(Colliders[pair.B].Body);
    }
}
