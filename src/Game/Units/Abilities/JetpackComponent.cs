namespace Game;

/// <summary>Lifts a member of the squad off the ground for a while. It stands on his topmost node, which it moves.</summary>
public sealed class JetpackComponent : UnitComponent
{
    /// <summary>Carries the jetpack: the spine, unless set.</summary>
    public Node? parentTransform;

    /// <summary>Of the jetpack, seen from there; angles in degrees.</summary>
    public Vector3 localOffset, localRotation = new(0, -90, 0);
    public AnimatorOverrider? animatorOverrider;

    private FollowerPlayer? player;
    private float currentPlayerYPosition;
    private Node? jetpackObject;
    private Tween changingHeight;

    public bool IsOnJetpack { get; private set; }

    public override void Initialize(BaseUnit unit)
    {
        base.Initialize(unit);
        player = unit as FollowerPlayer;
        parentTransform ??= FindSpine(Node);
        currentPlayerYPosition = Node.Position.Y;
    }

    /// <summary>Whoever flies already goes on.</summary>
    /// <param name="yOffset">metres above the ground</param>
    public void ApplyJetpack(ITemplate<Node>? jetpackPrefab, float yOffset, TweenAnimationInfo animationInfo, bool isImmediate)
    {
        if (player is null || IsOnJetpack)
            return;
        IsOnJetpack = true;
        player.IsShootingEnabled = player.CanClimb = false;
        ChangeHeight(yOffset, animationInfo, isImmediate, static jetpack => jetpack.player!.IsShootingEnabled = true);
        jetpackObject ??= jetpackPrefab?.Create(parentTransform);
        jetpackObject?.LocalPosition = localOffset;
        jetpackObject?.LocalAngles = localRotation;
        player.ResetBodyRotation();
        animatorOverrider?.ReplaceAnimations(true);
    }

    public void RemoveJetpack(TweenAnimationInfo animationInfo, bool isImmediate)
    {
        if (player is null || !IsOnJetpack)
            return;
        IsOnJetpack = false;
        jetpackObject?.Destroy();
        jetpackObject = null;
        player.IsShootingEnabled = false;
        player.ResetBodyRotation();
        ChangeHeight(player.TargetYClimbPosition, animationInfo, isImmediate, static jetpack => jetpack.Land());
    }

    public override void Respawn()
    {
        if (IsOnJetpack)
            SetHeight(currentPlayerYPosition);
    }

    private void Land()
    {
        player!.ResetBodyRotation();
        animatorOverrider?.ReplaceAnimations(false);
        player.IsShootingEnabled = player.CanClimb = true;
    }

    private void ChangeHeight(float height, TweenAnimationInfo animationInfo, bool isImmediate, Action<JetpackComponent> onDone)
    {
        changingHeight.Kill();
        if (isImmediate)
        {
            SetHeight(height);
            onDone(this);
            return;
        }
        var change = Tweens.Value(this, player!.FollowOffset.Y, height, animationInfo.Duration, static (jetpack, height) => jetpack.SetHeight(height));
        changingHeight = animationInfo.Setup(change, Node).OnDone(this, onDone);
    }

    private void SetHeight(float height)
    {
        currentPlayerYPosition = height;
        player!.FollowOffset = player.FollowOffset with { Y = height };
        Node.Position = Node.Position with { Y = height };
    }

    private static Node? FindSpine(Node node)
    {
        foreach (var child in node.Children)
        {
            if (child.Name == "MiddleSpine")
                return child;
            if (FindSpine(child) is { } spine)
                return spine;
        }
        return null;
    }
}
