namespace Engine;

/// <summary>Work over several frames, written as an iterator. Started with <see cref="Component.Run"/>.</summary>
public sealed class Routine
{
    private readonly Component owner;
    private readonly IEnumerator<Wait> pieces;
    private double due;

    internal Routine(Component owner, IEnumerator<Wait> pieces) => (this.owner, this.pieces) = (owner, pieces);

    public bool IsDone { get; private set; }

    public void Stop() => IsDone = true;

    internal bool WaitsForFrameEnd => pieces.Current.Type == Wait.Kind.FrameEnd;

    internal void Begin()
    {
        Advance();
        if (!IsDone)
            Routines.Add(this);
    }

    private bool IsDue => pieces.Current.Type switch
    {
        Wait.Kind.Seconds => Clock.Seconds >= due,
        Wait.Kind.RealSeconds => Clock.RealSeconds >= due,
        Wait.Kind.Until => pieces.Current.Condition!(),
        _ => true,
    };

    /// <summary>Goes on when what it waits for has come. Before its first piece it waits for nothing.</summary>
    internal void Advance()
    {
        try
        {
            if (!IsDue)
                return;
            if (!pieces.MoveNext())
                IsDone = true;
            else if (pieces.Current.Type == Wait.Kind.Seconds)
                due = Clock.Seconds + pieces.Current.Length;
            else if (pieces.Current.Type == Wait.Kind.RealSeconds)
                due = Clock.RealSeconds + pieces.Current.Length;
        }
        catch (Exception error)
        {
            IsDone = true;
            Log.Error($"A routine of {owner} failed.", error);
        }
    }
}
