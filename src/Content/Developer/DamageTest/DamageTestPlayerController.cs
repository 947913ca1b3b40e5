namespace Content;

/// <summary>Puts the squad down at one place after another, and walks it from each to the targets.</summary>
public sealed class DamageTestPlayerController : Component, IFrameStep
{
    /// <summary>Seconds of a walk, and of the rest before it.</summary>
    public float movementDuration = 1, descendingWaitTime = 3;
    public required Node destinationPoint;
    public required Node[] originPoints;

    private int pointNumber;
    private uint iteration, iterationsCount = 1;

    /// <summary>The share of the walk that is done.</summary>
    private float time = 1;
    private PlayerState playerState;
    private PointToFollow? pointToFollow;
    private bool isLoopActive;

    /// <summary>So many rounds are done, and more follow.</summary>
    public event Action<uint>? OnIterationEnded;
    public event Action? OnLoopEnded;

    private enum PlayerState
    {
        None,
        Descending,
        Moving,
    }

    /// <param name="rounds">past all places</param>
    public void StartLoop(uint rounds)
    {
        iterationsCount = rounds;
        iteration = 0;
        pointNumber = 0;
        isLoopActive = true;
        SpawnPlayer();
    }

    /// <summary>Nothing while the squad is on its way.</summary>
    public void SpawnPlayer()
    {
        if (playerState != PlayerState.None || !PlayerController.IsInstanceExist || PlayerController.Instance.MainPointToFollow is not { } lead)
            return;
        playerState = PlayerState.Descending;
        pointToFollow = lead;
        lead.Node.Position = originPoints[pointNumber].Position;
        Tweens.Delay(descendingWaitTime, this, static walk => (walk.time, walk.playerState) = (0, PlayerState.Moving)).SetId(this).LinkTo(Node);
    }

    /// <summary>All targets are down before the round is over.</summary>
    public void LoadNextIteration()
    {
        iteration++;
        if (iteration < iterationsCount)
        {
            Tweens.Kill(this);
            time = 1;
            playerState = PlayerState.None;
            pointNumber = 0;
        }
        OnIterationEnded?.Invoke(iteration);
        if (iteration < iterationsCount)
            SpawnPlayer();
    }

    void IFrameStep.FrameStep()
    {
        if (time < 1 && isLoopActive)
        {
            time += Clock.FrameSeconds / movementDuration;
            pointToFollow!.Node.Position = Vector3.Lerp(pointToFollow.Position, destinationPoint.Position, Math.Clamp(time, 0, 1));
        }
        else if (playerState == PlayerState.Moving)
        {
            FinishWalk();
        }
    }

    protected override void Wake() => PlayerController.OnCharactersLanded += GoOn;

    protected override void Destroyed() => PlayerController.OnCharactersLanded -= GoOn;

    private void GoOn()
    {
        if (isLoopActive)
            SpawnPlayer();
    }

    private void FinishWalk()
    {
        playerState = PlayerState.None;
        if (pointNumber < originPoints.Length - 1)
            pointNumber++;
        else
            FinishRound();
        GoOn();
    }

    private void FinishRound()
    {
        pointNumber = 0;
        iteration++;
        if (iteration < iterationsCount)
        {
            OnIterationEnded?.Invoke(iteration);
            return;
        }
        isLoopActive = false;
        iteration = 0;
        OnLoopEnded?.Invoke();
    }
}
