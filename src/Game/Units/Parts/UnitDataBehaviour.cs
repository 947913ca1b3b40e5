namespace Game;

/// <summary>Where things appear at a unit: effects, numbers, its health bar. It stands on the model, and comes down with it.</summary>
public sealed class UnitDataBehaviour : Component
{
    /// <summary>Metres.</summary>
    public float unitSize = 0.1f;
    public ModelView? mainMesh;
    public Node? mainBoneTransform, damageNotificationTransform, healthbarPositionTransform, effectPositionTransform, notificationsTransform;
    public Animator? animator;
    public ITemplate<UiHealthBar>? baseUiUnitHealthBar;
    public ITemplate<EffectHandler>? lowHpEffectHandler;
    public float lowHpScaleMultiplier = 1, healthBarScaleMultiplier = 1;
    public RushModeUnitComponent? rushModeUnitComponent;

    /// <summary>Metres from the unit's feet to its middle.</summary>
    public float yOffsetForCenterObject = 1;

    public Node? EffectPositionTransform => effectPositionTransform;
    public Node? NotificationsTransform => notificationsTransform;
    public float UnitSize => unitSize;
    public Animator? Animator => animator;
    public ITemplate<UiHealthBar>? BaseUiUnitHealthBar => baseUiUnitHealthBar;
    public RushModeUnitComponent? RushModeUnitComponent => rushModeUnitComponent;
    public ModelView? MainMesh => mainMesh;
    public float YOffsetForCenterObject => yOffsetForCenterObject;
    public bool IsVisualEnabled { get; set; } = true;

    public void Connect(BaseUnit unit) { }

    public void TryAddHealthBar() { }

    public void DeSpawnHealthBar() { }

    public void EnableHealthBar(bool isEnable) { }

    public void EnableVisual(bool isEnable) { }
}
