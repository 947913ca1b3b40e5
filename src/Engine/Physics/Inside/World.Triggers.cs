namespace Engine;

/// <summary>Who stands in whose trigger, as things are when a step ends.</summary>
internal sealed partial class World
{
    private readonly Stack<int> freeFeelers = new();
    private Feeler[] feelers = new Feeler[64];
    private int feelerEnd;

    private void AddFeeler(int number)
    {
        if (!freeFeelers.TryPop(out var place))
            place = feelerEnd++;
        if (place == feelers.Length)
            Array.Resize(ref feelers, place * 2);
        feelers[place].Collider = number;
        colliderDetails[number].Feeler = place;
        foreach (var roll in rolls)
            roll.Forget(place);
    }

    private void RemoveFeeler(int number)
    {
        feelers[colliderDetails[number].Feeler].Collider = 0;
        freeFeelers.Push(colliderDetails[number].Feeler);
    }

    private void FeelTriggers()
    {
        var felt = 0u;
        foreach (ref var feeler in feelers.AsSpan(0, feelerEnd))
        {
            if (feeler.Collider == 0)
                continue;
            Aim(ref feeler);
            felt |= feeler.Met;
        }
        for (var layers = usedLayers & felt; layers != 0; layers &= layers - 1)
        {
            var layer = BitOperations.TrailingZeroCount(layers);
            var roll = rolls[layer];
            roll.Look(Colliders);
            roll.MakeRows(feelerEnd);
            var words = roll.Words;
            for (var place = 0; place < feelerEnd; place++)
            {
                ref readonly var feeler = ref feelers[place];
                if (feeler.Collider == 0 || (feeler.Met >> layer & 1) == 0)
                    continue;
                for (var word = 0; word < words; word++)
                    Feel(place, feeler, roll, word);
            }
            roll.EndStep();
        }
    }

    private void Aim(ref Feeler feeler)
    {
        ref readonly var collider = ref Colliders[feeler.Collider];
        feeler.Met = Layers.MetBy(collider.Layer);
        if (Bodies[collider.Body].IsSwept)
            feeler.Surround(collider.Solid.Extent.Along(-Motions[collider.Body].Velocity * StepSeconds));
        else
            feeler.Take(collider.Solid);
    }

    private void Feel(int place, in Feeler feeler, Roll roll, int word)
    {
        var before = roll.Before(place, word);
        var now = roll.Find(feeler, word);
        var doubtful = feeler.IsRough ? now : now & roll.RoughOnes(word);
        for (; doubtful != 0; doubtful &= doubtful - 1)
        {
            var bit = BitOperations.TrailingZeroCount(doubtful);
            if (!IsInside(feeler.Collider, roll.At(word * 64 + bit)))
                now &= ~(1UL << bit);
        }
        if (Colliders[feeler.Collider].IsIgnoring)
            LeaveOutIgnored(feeler.Collider, roll, word, ref before, ref now);
        roll.Note(place, word, now);
        for (var news = before ^ now; news != 0; news &= news - 1)
        {
            var bit = BitOperations.TrailingZeroCount(news);
            Tell((now >> bit & 1) != 0 ? NewsKind.Entered : NewsKind.Left, feeler.Collider, roll.At(word * 64 + bit));
        }
    }

    private bool IsInside(int trigger, int other)
    {
        ref readonly var own = ref Colliders[trigger];
        ref readonly var solid = ref Colliders[other].Solid;
        if (Meeting.Overlap(own.Solid, solid))
            return true;
        if (!Bodies[own.Body].IsSwept)
            return false;
        var way = Motions[own.Body].Velocity * StepSeconds;
        return Piercing.Meets(solid, own.Solid.Centre - way, way, own.Solid.Radius, out _, out _);
    }

    private void LeaveOutIgnored(int trigger, Roll roll, int word, ref ulong before, ref ulong now)
    {
        for (var bits = before | now; bits != 0; bits &= bits - 1)
        {
            var bit = bits & ~(bits - 1);
            var other = roll.At(word * 64 + BitOperations.TrailingZeroCount(bits));
            if (!Colliders[other].IsIgnoring || !ignored.Contains(Pairs.Key(trigger, other)))
                continue;
            before &= ~bit;
            now &= ~bit;
        }
    }

    /// <summary>Two triggers feel each other, but the pair counts once. A meeting needs a body, and not the same one.</summary>
    private void Tell(NewsKind kind, int trigger, int other)
    {
        ref readonly var one = ref Colliders[trigger];
        ref readonly var two = ref Colliders[other];
        if (one.Body != two.Body && (!two.IsTrigger || trigger < other))
            Tell(new News(kind, Math.Min(trigger, other), Math.Max(trigger, other)));
    }
}
