namespace Game;

/// <summary>How an enemy patrols and lies in ambush, as one that takes its place receives it.</summary>
public sealed class UnitReplaceParameters
{
    public List<Node>? patrolPoints;

    /// <summary>Seconds.</summary>
    public float patrolDelay;
    public bool respawnOnlyIfVisible;
    public bool isAmbush;
    public TriggerCollisionChecker? ambushChecker;
    public Curve? flyCurve;

    public UnitReplaceParameters() { }

    public UnitReplaceParameters(
        List<Node>? patrolPoints, float patrolDelay, bool respawnOnlyIfVisible, bool isAmbush, TriggerCollisionChecker? ambushChecker, Curve? flyCurve)
    {
        this.patrolPoints = patrolPoints;
        this.patrolDelay = patrolDelay;
        this.respawnOnlyIfVisible = respawnOnlyIfVisible;
        this.isAmbush = isAmbush;
        this.ambushChecker = ambushChecker;
        this.flyCurve = flyCurve;
    }
}
