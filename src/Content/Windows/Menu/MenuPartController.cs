namespace Content;

/// <summary>One part of the menu: shop, squad, game or towers. Each has its own view of the menu's world.</summary>
public abstract class MenuPartController : Component
{
    /// <summary>The frame shows the player's rank beside this part.</summary>
    public bool isNeedShowRankView;
    public MenuPartType menuPartType;
    public VirtualCamera? mainVirtualCamera;

    protected bool isEntered;

    private VirtualCamera? currentSelectedCamera;

    public MenuPartType MenuPartType => menuPartType;
    public bool IsNeedShowRankView => isNeedShowRankView;

    public virtual void Enter()
    {
        isEntered = true;
        ChangeCamera(mainVirtualCamera);
    }

    public virtual void Exit()
    {
        isEntered = false;
        ChangeCamera(null);
    }

    /// <summary>Once, before any part is entered.</summary>
    public abstract void Initialize();

    protected override void Wake()
    {
        if (!isEntered)
            mainVirtualCamera?.IsOn = false;
    }

    protected void ChangeCamera(VirtualCamera? camera)
    {
        if (camera == currentSelectedCamera)
            return;
        currentSelectedCamera?.IsOn = false;
        currentSelectedCamera = camera;
        camera?.IsOn = true;
    }
}
