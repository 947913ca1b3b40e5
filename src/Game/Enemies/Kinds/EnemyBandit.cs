namespace Game;

/// <summary>Walks to a place, says something there, and cannot be fought before he is told to fight.</summary>
public sealed class EnemyBandit : Enemy
{
    private static readonly Parameter dialogue = "Dialogue", banditIdle = "BanditIdle";

    /// <summary>His speech bubble.</summary>
    public BaseAnimation? dialogueBarAnimation;

    private bool isFightActive;
    private Vector3 movePosition;
    private Action<EnemyBandit>? onComplete;

    public override bool CanShoot => base.CanShoot && isFightActive;
    public override bool IsTimerStarted => base.IsTimerStarted && isFightActive;

    /// <summary>He waits where he is, and has nobody as his enemy yet.</summary>
    public override void Initialize()
    {
        base.Initialize();
        movePosition = Position;
        isFightActive = shouldShoot = false;
    }

    /// <param name="onComplete">when he has arrived</param>
    public void Initialize(Node moveTransform, bool canShowBubble, Action<EnemyBandit>? onComplete)
    {
        if (canShowBubble && dialogueBarAnimation is not null)
        {
            dialogueBarAnimation.Node.IsOn = true;
            dialogueBarAnimation.Show();
        }
        isFightActive = shouldShoot = false;
        movePosition = moveTransform.Position;
        this.onComplete = onComplete;
        canMove = true;
    }

    public void ClearEvent() => onComplete = null;

    public void ActivateFight()
    {
        HideBubble();
        isFightActive = shouldShoot = true;
    }

    public void DeactivateFight()
    {
        HideBubble();
        enemyActivator.Deactivate();
        enemyActivator.IsOn = false;
        CharactersToAttack.Clear();
    }

    public void SetBanditAnimation(bool isMain) => Animator?.SetTrigger(isMain ? dialogue : banditIdle);

    public override void PhysicsStep()
    {
        base.PhysicsStep();
        if (canMove)
            Move(movePosition);
    }

    /// <summary>Wherever he goes, he tells when he is there.</summary>
    protected override void Move(Vector3 targetPosition)
    {
        if (Vector3.Distance(Position, targetPosition) > spawnOffset)
        {
            base.Move(targetPosition);
            return;
        }
        onComplete?.Invoke(this);
        canMove = false;
        SetMovementAnimation(0);
    }

    private void HideBubble()
    {
        if (dialogueBarAnimation is { IsShow: true } bubble)
            bubble.Hide(callback: () => bubble.Node.IsOn = false);
    }
}
