namespace Engine;

/// <summary>Plays a score straight from its notes, so that parts come and go with the tension without a seam. Allocates nothing while it plays.</summary>
internal sealed class MusicPlayer(Score score, int round) : ISamples
{
    private const float Wet = 0.32f;

    /// <summary>How far a part's loudness goes towards the wanted one with each block: there within two seconds.</summary>
    private const float Follow = 0.006f;

    private readonly SoundingNote[] notes = new SoundingNote[160];
    private readonly Echo echo = new(score.Room);
    private readonly float[] shares = [1, .. Enumerable.Range(1, Tune.Tensions - 1).Select(Wanted)];
    private int active, next, now;

    private struct SoundingNote
    {
        public Cue Cue;

        /// <summary>Samples since it began; below 0 while it waits for its place in the block.</summary>
        public int At;
    }

    /// <summary>Music keeps its pitch.</summary>
    public int Read(ref double at, double pitch, bool loops, Span<float> left, Span<float> right)
    {
        if (!loops && at >= score.Length)
            return 0;
        left.Clear();
        right.Clear();
        for (var i = 1; i < shares.Length; i++)
            shares[i] += (Wanted(i) - shares[i]) * Follow;
        StartNotes(left.Length);
        for (var i = active - 1; i >= 0; i--)
        {
            if (!Add(ref notes[i], left, right))
                notes[i] = notes[--active];
        }
        for (var i = 0; i < left.Length; i++)
        {
            var (wetLeft, wetRight) = echo.Next(left[i], right[i]);
            left[i] = (left[i] + wetLeft * Wet) * score.Gain;
            right[i] = (right[i] + wetRight * Wet) * score.Gain;
        }
        at += left.Length;
        return left.Length;
    }

    private static float Wanted(int tension) => Math.Clamp(Mixer.Tension - tension + 1, 0, 1);

    private void StartNotes(int count)
    {
        var end = now + count;
        while (true)
        {
            if (next == score.Cues.Length)
            {
                if (end < score.Length)
                    break;
                next = 0;
                round++;
                now = now - score.Length;
                end = end - score.Length;
            }
            var cue = score.Cues[next];
            if (cue.Start >= end)
                break;
            next++;
            if (active < notes.Length && cue.IsPlayedIn(round))
                notes[active++] = new SoundingNote { Cue = cue, At = now - cue.Start };
        }
        now = end;
    }

    /// <summary>False once the note has ended.</summary>
    private bool Add(ref SoundingNote note, Span<float> left, Span<float> right)
    {
        var recording = note.Cue.Recording;
        var wait = Math.Max(0, -note.At);
        var from = Math.Max(0, note.At);
        var count = Math.Min(left.Length - wait, recording.Length - from);
        var share = shares[note.Cue.Tension];
        if (share > 0.001f)
        {
            Add(recording.Left.AsSpan(from, count), left[wait..], note.Cue.Left * share);
            Add(recording.Right.AsSpan(from, count), right[wait..], note.Cue.Right * share);
        }
        note.At += left.Length;
        return note.At < recording.Length;
    }

    private static void Add(ReadOnlySpan<float> from, Span<float> to, float gain)
    {
        for (var i = 0; i < from.Length; i++)
            to[i] += from[i] * gain;
    }
}
