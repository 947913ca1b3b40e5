namespace Player;

/// <summary>How a level went: the tries it took, and of the last one the seconds and the base's health.</summary>
internal readonly record struct Result(int Level, string Outcome, int Tries, int Seconds, float Base)
{
    public bool IsWon => Outcome == Referee.Won;

    public override string ToString() => string.Create(null, $"level={Level} outcome={Outcome} tries={Tries} seconds={Seconds} base={Base:0.00}");
}

/// <summary>Counts wins and losses, and hands out the squads. Nothing of what he knows reaches the player.</summary>
internal sealed class Referee
{
    public const string Won = "won", Lost = "lost", Stuck = "stuck";

    private const int Tries = 3;

    /// <summary>Seconds of real time without a decision after which nothing more will come.</summary>
    private const double LongestLevel = 1500;

    private readonly Action<Result> report;
    private int level = ProgressManager.CurrentLevelNumber, tries;
    private double began, lastDecision;

    public Referee(Action<Result> report)
    {
        this.report = report;
        LevelManager.OnLevelCreated += _ => (began, Shown) = (Clock.Seconds, level);
        LevelManager.OnLevelPrepareEnd += Decide;
        Yardstick.Give(level);
    }

    /// <summary>The level that is being played, or comes next.</summary>
    public int Level => level;

    /// <summary>The level that was entered last, until the next one is.</summary>
    public int Shown { get; private set; } = 1;

    public bool IsStuck => Clock.RealSeconds - lastDecision > LongestLevel;

    public void GiveUp() => Report(Stuck);

    private void Decide(bool isWin)
    {
        tries++;
        lastDecision = Clock.RealSeconds;
        if (!isWin && tries < Tries)
            return;
        Report(isWin ? Won : Lost);
        if (!isWin)
            ProgressManager.LastCompletedLevel++; // the next one is to be seen, too
        level = level + 1;
        tries = 0;
        Yardstick.Give(level);
    }

    private void Report(string outcome)
    {
        var health = LevelManager.IsInstanceExist && LevelManager.Instance.CurrentLevel is { } battle ? battle.MainBase.CurrentHealthFactor : 0;
        report(new Result(level, outcome, tries, (int)(Clock.Seconds - began), health));
    }
}
