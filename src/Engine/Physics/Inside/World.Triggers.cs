namespace Engine;

/// <summary>Who stands in whose trigger, as things are when a step ends.</summary>
internal sealed partial class World
{
    private readonly Stack<int> freeTriggers = new();
    private Trigger[] triggers = new Trigger[64];
    private int triggerEnd;
    /// <summary>Layers that any trigger ever felt.</summary>
    private uint feltLayers;

    /// <summary>A trigger at its place on the rolls.</summary>
    private struct Trigger
    {
        public int Collider, Body;
        /// <summary>As a mask; none for a free place.</summary>
        public uint Layer;
    }

    /// <summary>How far each has come.</summary>
    private float[] triggerWays = new float[64];

    /// <summary>A collider at its place. Triggers are brought there only when somebody asks: hundreds go along with their bodies.</summary>
    public ref readonly Solid SolidOf(int number)
    {
        ref var collider = ref Colliders[number];
        if (collider.IsTrigger && collider.Body != Fixed)
            collider.Solid.Centre = Bodies[collider.Body].Position + collider.Arm;
        return ref collider.Solid;
    }

    private void AddTrigger(int number)
    {
        if (!freeTriggers.TryPop(out var place))
            place = triggerEnd++;
        if (place == triggers.Length)
        {
            Array.Resize(ref triggers, place * 2);
            Array.Resize(ref triggerWays, place * 2);
        }
        ref readonly var collider = ref Colliders[number];
        triggers[place] = new Trigger { Collider = number, Body = collider.Body, Layer = 1u << collider.Layer };
        colliderDetails[number].Place = place;
        var met = Layers.MetBy(collider.Layer);
        feltLayers |= met;
        Announce(place, met);
    }

    private void RemoveTrigger(int number)
    {
        var place = colliderDetails[number].Place;
        triggers[place] = default;
        Announce(place, 0);
        freeTriggers.Push(place);
    }

    /// <summary>Tells the rolls of all layers that somebody feels whether this trigger does.</summary>
    private void Announce(int place, uint met)
    {
        for (var layers = feltLayers; layers != 0; layers &= layers - 1)
        {
            var layer = BitOperations.TrailingZeroCount(layers);
            rolls[layer].MakeRows(triggerEnd);
            rolls[layer].Admit(place, feels: (met >> layer & 1) != 0);
        }
    }

    /// <summary>A trigger has changed its shape or whom it ignores.</summary>
    private void Disturb(int number)
    {
        if (!Colliders[number].IsTrigger)
            return;
        for (var layers = feltLayers; layers != 0; layers &= layers - 1)
            rolls[BitOperations.TrailingZeroCount(layers)].Disturb(colliderDetails[number].Place);
    }

    private void FeelTriggers()
    {
        for (var place = 0; place < triggerEnd; place++)
            triggerWays[place] = ways[triggers[place].Body] + travels[triggers[place].Collider].Gone;
        for (var layers = usedLayers & feltLayers; layers != 0; layers &= layers - 1)
        {
            var roll = rolls[BitOperations.TrailingZeroCount(layers)];
            roll.Look(this);
            roll.MakeRows(triggerEnd);
            for (var eight = 0; eight < triggerEnd; eight += Roll.Eight)
            {
                for (var restless = roll.FindRestless(eight, triggerWays); restless != 0; restless &= restless - 1)
                {
                    var place = eight + BitOperations.TrailingZeroCount(restless);
                    roll.KeepQuiet(place, triggerWays[place], Feel(place, roll));
                }
            }
            roll.EndStep();
        }
    }

    /// <summary>Tells who has entered or left a trigger, and returns how near to its border anybody is.</summary>
    private float Feel(int place, Roll roll)
    {
        var trigger = triggers[place].Collider;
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
        ref readonly var solid = ref SolidOf(trigger);
        var body = Colliders[trigger].Body;
        if (Bodies[body].IsSwept)
            feeler.Surround(solid.Extent.Along(-Motions[body].Velocity * StepSeconds));
        else
            feeler.Take(solid);
        return feeler;
    }

    private bool IsInside(int trigger, int other)
    {
        ref readonly var own = ref Colliders[trigger];
        ref readonly var solid = ref SolidOf(other);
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
