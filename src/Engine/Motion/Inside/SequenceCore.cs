namespace Engine;

/// <summary>Runs its parts along one line of time. Their calls run forwards only.</summary>
internal sealed class SequenceCore : TweenCore
{
    private readonly record struct Part(TweenCore Core, double Start)
    {
        public double End => Start + Core.Total;
    }

    private readonly List<Part> parts = [];
    private double end, lastStart, shown;

    public void Append(TweenCore part)
    {
        lastStart = end;
        Join(part);
    }

    public void Join(TweenCore part)
    {
        part.BecomePart();
        parts.Add(new Part(part, lastStart));
        Reach(parts[^1].End);
    }

    public void Interval(float seconds)
    {
        lastStart = end;
        Reach(end + seconds);
    }

    protected override void Apply(float share, TweenCalls calls)
    {
        var before = shown;
        shown = Math.Clamp(share, 0, 1) * end;
        if (shown < before)
            PlayBack(before);
        else
            PlayOn(calls == TweenCalls.All ? calls : TweenCalls.None);
    }

    private void PlayOn(TweenCalls calls)
    {
        var thisRun = Run;
        for (var i = 0; i < parts.Count && parts[i].Start <= shown + Tolerance; i++)
        {
            var (part, start) = (parts[i].Core, parts[i].Start);
            if (!part.IsOrphan)
                part.GoOn((shown - start) * part.Speed, calls);
            if (Run != thisRun)
                return;
        }
    }

    private void PlayBack(double before)
    {
        for (var i = parts.Count - 1; i >= 0; i--)
        {
            var (part, start) = (parts[i].Core, parts[i].Start);
            if (start < before && !part.IsOrphan)
                part.GoBack((shown - start) * part.Speed);
        }
    }

    protected override void ShowStart()
    {
        for (var i = parts.Count - 1; i >= 0; i--)
            parts[i].Core.Reset();
        shown = 0;
    }

    protected override void StartRound(int number)
    {
        if (Loop == Loop.GoOn)
            ForgetStart();
        else if (Loop == Loop.StartOver || number % 2 == 0)
            ShowStart();
    }

    public override void ForgetStart()
    {
        base.ForgetStart();
        foreach (var part in parts)
            part.Core.ForgetStart();
        ShowStart();
    }

    public override void Retire()
    {
        base.Retire();
        foreach (var part in parts)
            part.Core.Retire();
    }

    public override void Recycle()
    {
        base.Recycle();
        parts.Clear();
        end = 0;
        lastStart = 0;
        shown = 0;
        Spares<SequenceCore>.Give(this);
    }

    private void Reach(double moment)
    {
        end = Math.Max(end, moment);
        Length = (float)end;
    }
}
