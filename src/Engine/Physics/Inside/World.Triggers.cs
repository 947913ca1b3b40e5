namespace Engine;

/// <summary>Who stands in whose trigger, as things are when a step ends.</summary>
internal sealed partial class World
{
    private readonly Stack<int> freeFeelers = new();
    /// <summary>The triggers' numbers by their places on the rolls, 0 for a free place.</summary>
    private int[] feelers = new int[64];
    private int feelerEnd;
    /// <summary>Layers of triggers, and layers that any of them feels.</summary>
    private uint feltLayers;

    private void AddFeeler(int number)
    {
        if (!freeFeelers.TryPop(out var place))
            place = feelerEnd++;
        if (place == feelers.Length)
            Array.Resize(ref feelers, place * 2);
        feelers[place] = number;
        colliderDetails[number].Feeler = place;
        var met = Layers.MetBy(Colliders[number].Layer);
        feltLayers |= met;
        for (var layer = 0; layer < Layers.Count; layer++)
            rolls[layer].Admit(place, feels: (met >> layer & 1) != 0);
    }

    private void RemoveFeeler(int number)
    {
        var place = colliderDetails[number].Feeler;
        feelers[place] = 0;
        foreach (var roll in rolls)
            roll.Admit(place, feels: false);
        freeFeelers.Push(place);
    }

    /// <summary>A trigger has changed its shape or whom it ignores.</summary>
    private void Disturb(int number)
    {
        if (!Colliders[number].IsTrigger)
            return;
        foreach (var roll in rolls)
            roll.Disturb(colliderDetails[number].Feeler);
    }

    private void FeelTriggers()
    {
        for (var layers = usedLayers & feltLayers; layers != 0; layers &= layers - 1)
        {
            var roll = rolls[BitOperations.TrailingZeroCount(layers)];
            roll.Look(Colliders);
            roll.MakeRows(feelerEnd);
            for (var place = 0; place < feelerEnd; place++)
            {
                var way = travels[feelers[place]].Gone;
                if (!roll.IsQuiet(place, way))
                    roll.KeepQuiet(place, way, Feel(place, roll));
            }
            roll.EndStep();
        }
    }

    /// <summary>Tells who has entered or left a trigger, and returns how near to its border anybody is.</summary>
    private float Feel(int place, Roll roll)
    {
        var trigger = feelers[place];
        var feeler = Aim(trigger);
        var isIgnoring = Colliders[trigger].IsIgnoring;
        var nearest = feeler.IsRough || isIgnoring ? 0 : float.MaxValue;
        for (var word = 0; word < roll.Words; word++)
        {
            var before = roll.Before(place, word);
            var now = roll.Find(feeler, word, ref nearest);
            var doubtful = feeler.IsRough ? now : now & roll.RoughOnes(word);
            if (doubtful != 0)
                nearest = 0;
            for (; doubtful != 0; doubtful &= doubtful - 1)
            {
                var bit = BitOperations.TrailingZeroCount(doubtful);
                if (!IsInside(trigger, roll.At(word * 64 + bit)))
                    now &= ~(1UL << bit);
            }
            if (isIgnoring)
                LeaveOutIgnored(trigger, roll, word, ref before, ref now);
            roll.Note(place, word, now);
            for (var news = before ^ now; news != 0; news &= news - 1)
            {
                var bit = BitOperations.TrailingZeroCount(news);
                Tell((now >> bit & 1) != 0 ? NewsKind.Entered : NewsKind.Left, trigger, roll.At(word * 64 + bit));
            }
        }
        return nearest;
    }

    private Feeler Aim(int trigger)
    {
        var feeler = new Feeler();
        ref readonly var collider = ref Colliders[trigger];
        if (Bodies[collider.Body].IsSwept)
            feeler.Surround(collider.Solid.Extent.Along(-Motions[collider.Body].Velocity * StepSeconds));
        else
            feeler.Take(collider.Solid);
        return feeler;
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
