namespace Engine;

/// <summary>One layer of an animator: the move that it plays, and the pose out of which that move grows.</summary>
internal sealed class Track
{
    private Pose shown, from;
    private bool isShown;
    private float blended = 1;
    private int starts;

    public Move? Move { get; private set; }
    public Clip? Clip { get; private set; }

    /// <summary>Of the round; 1 at the end of a clip that does not loop.</summary>
    public float Phase { get; private set; }

    public bool IsDone { get; private set; }

    /// <summary>It goes round and round, and nobody waits for an event of it: without a picture its time need not run.</summary>
    public bool IsIdle { get; private set; } = true;

    /// <summary>Nobody waits for an event of it.</summary>
    public bool IsMute => Clip is null or { Events.Length: 0 };

    public void Play(Move? move, float phase = 0)
    {
        if (isShown && move is not null)
        {
            from = shown;
            blended = 0;
        }
        Move = move;
        Clip = move is null ? null : move.Clips.Length == 1 ? move.Clips[0] : Dice.Looks.Pick(move.Clips);
        IsIdle = Clip is null or { Loops: true, Events.Length: 0 };
        Phase = phase;
        IsDone = false;
        starts++;
    }

    /// <summary>Gives up the last pose, so that the next move starts at once.</summary>
    public void Forget()
    {
        isShown = false;
        blended = 1;
    }

    /// <summary>Metres count for clips that follow the ground.</summary>
    public void Advance(Animator owner, float seconds, float metres)
    {
        if (Move is not { } move || Clip is not { } clip)
            return;
        if (blended < 1)
            blended = move.Blend <= 0 ? 1 : MathF.Min(1, blended + seconds / move.Blend);
        if (IsDone)
            return;
        var before = Phase;
        var after = before + (clip.Stride > 0 ? metres / clip.Stride : clip.Seconds > 0 ? seconds / clip.Seconds : 1);
        if (clip.Loops)
        {
            Phase = after - MathF.Floor(after);
        }
        else
        {
            Phase = Math.Clamp(after, 0, 1);
            IsDone = after >= 1;
        }
        if (clip.Events.Length == 0)
            return;
        if (after > before)
            Raise(owner, clip, before, after);
        else if (after < before)
            Raise(owner, clip, after + 1, before + 1);
    }

    /// <summary>Shapes the pose of this instant. Only for figures that are looked at.</summary>
    public void Draw(ref Pose pose, int bones)
    {
        if (Clip is { } clip)
        {
            pose = Pose.Rest;
            clip.Shape(Phase, ref pose);
            if (blended < 1)
                pose.Mix(from, 1 - Smooth(blended), bones);
            shown = pose;
            isShown = true;
        }
        else if (isShown)
        {
            pose = shown;
        }
    }

    public static float Smooth(float share) => share * share * (3 - 2 * share);

    /// <summary>A call may start another move; what was left of this one is then not heard.</summary>
    private void Raise(Animator owner, Clip clip, float before, float after)
    {
        var start = starts;
        for (var round = 0; round < after; round++)
        {
            foreach (var moment in clip.Events)
            {
                var at = moment.At + round;
                if ((at <= before && !(at == 0 && before == 0)) || at > after)
                    continue;
                owner.Raise(moment);
                if (starts != start)
                    return;
            }
            if (!clip.Loops)
                return;
        }
    }
}
