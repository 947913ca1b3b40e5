namespace Game;

/// <summary>Brings the squad in. It stands at its landing place and flies there from the beginning of its path.</summary>
public class Helicopter : Component
{
    /// <summary>The state of the rotor and the doors: flying in, landed, leaving.</summary>
    public const string START_KEY = "Start", LAND_KEY = "Land", FINISH_KEY = "Finish";

    private const string PATH_TWEEN_ID = "Path", FpsTag = "helicopter";
    private static readonly Parameter StartHashKey = START_KEY, LandHashKey = LAND_KEY, FinishHashKey = FINISH_KEY;

    public Animator? animator;

    /// <summary>Seconds of game time between the last soldier and the departure.</summary>
    public float helicopterFlyDelay = 0.5f;

    /// <summary>Make the flights that lead to the landing place and away from it.</summary>
    public required Func<Node, Tween> landPath, flyAwayPath;

    private Action<Vector3>? onHelicopterLand;
    private bool canMove;

    /// <param name="onHelicopterLand">hears where it landed</param>
    public void LandHelicopter(Action<Vector3>? onHelicopterLand)
    {
        this.onHelicopterLand = onHelicopterLand;
        animator?.SetTrigger(StartHashKey);
        PlexaController.StartFpsTag(FpsTag);
        Fly(landPath, static helicopter => helicopter.OnLandPathComplete());
    }

    /// <summary>Nothing before it has landed.</summary>
    public void MoveHelicopterAway()
    {
        if (canMove)
            Tweens.Delay(helicopterFlyDelay, this, static helicopter => helicopter.Leave()).SetId(this);
    }

    protected virtual void OnLandPathComplete()
    {
        animator?.SetTrigger(LandHashKey);
        onHelicopterLand?.Invoke(Node.Position);
        canMove = true;
    }

    protected virtual void OnFlyAwayPathComplete()
    {
        Node.IsOn = canMove = false;
        PlexaController.EndFpsTag(FpsTag);
    }

    protected virtual void Leave()
    {
        animator?.SetTrigger(FinishHashKey);
        Fly(flyAwayPath, static helicopter => helicopter.OnFlyAwayPathComplete());
    }

    protected override void Destroyed()
    {
        Tweens.Kill(this);
        Tweens.Kill(PATH_TWEEN_ID);
    }

    private void Fly(Func<Node, Tween> path, Action<Helicopter> atEnd) => path(Node).SetId(PATH_TWEEN_ID).AlsoOnDone(this, atEnd);
}
