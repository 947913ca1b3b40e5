namespace Game;

/// <summary>Where things appear at a unit: effects, numbers, gains, its health bar. It stands on the model, and comes down from the sky with it.</summary>
public sealed class UnitDataBehaviour : Component
{
    /// <summary>Metres that others keep away from its middle.</summary>
    public float unitSize = 0.1f;

    /// <summary>Metres from the unit's feet to its middle, where shots are aimed.</summary>
    public float yOffsetForCenterObject = 1;

    /// <summary>Found by itself on the own node.</summary>
    public Animator? animator;
    public ModelView? mainMesh;
    public Node? mainBoneTransform, damageNotificationTransform, healthbarPositionTransform, effectPositionTransform, notificationsTransform;

    public ITemplate<UiHealthBar>? baseUiUnitHealthBar;
    public float healthBarScaleMultiplier = 1;

    /// <summary>Plays while little health is left.</summary>
    public ITemplate<EffectHandler>? lowHpEffectHandler;
    public float lowHpScaleMultiplier = 1;
    public RushModeUnitComponent? rushModeUnitComponent;

    private BaseUnit? baseUnit;
    private UiHealthBar? uiHealthBar;

    public float UnitSize => unitSize;
    public float YOffsetForCenterObject => yOffsetForCenterObject;
    public Animator? Animator => animator ??= Get<Animator>();
    public ModelView? MainMesh => mainMesh;
    public Node? EffectPositionTransform => effectPositionTransform;
    public Node? NotificationsTransform => notificationsTransform;
    public ITemplate<UiHealthBar>? BaseUiUnitHealthBar => baseUiUnitHealthBar;
    public RushModeUnitComponent? RushModeUnitComponent => rushModeUnitComponent;
    public bool IsVisualEnabled { get; private set; } = true;

    public void Connect(BaseUnit unit)
    {
        baseUnit = unit;
        TryAddHealthBar();
        rushModeUnitComponent?.Connect(unit);
    }

    public void TryAddHealthBar()
    {
        if (uiHealthBar is not null || baseUiUnitHealthBar is null || healthbarPositionTransform is null || baseUnit is null
            || !App.IsDrawn || !WorldPositionLinkedUiElements.IsInstanceExist)
            return;
        WorldPositionLinkedUiElements.Instance.TryAddUiElement(healthbarPositionTransform, baseUiUnitHealthBar, out var bar);
        uiHealthBar = bar;
        bar.SetScale(healthBarScaleMultiplier);
        bar.Initialize(baseUnit);
        if (lowHpEffectHandler is null)
            return;
        var smoke = Pool.Take(lowHpEffectHandler, baseUnit.Node);
        smoke.Node.LocalPosition = Vector3.Zero;
        smoke.Node.LocalScale = new Vector3(lowHpScaleMultiplier);
        bar.SetLowHpEffectHandler(smoke);
    }

    public void DeSpawnHealthBar()
    {
        if (uiHealthBar is not { } bar)
            return;
        uiHealthBar = null;
        if (WorldPositionLinkedUiElements.IsInstanceExist)
            WorldPositionLinkedUiElements.Instance.TryRemoveElement(healthbarPositionTransform, bar);
        bar.TryRemoveLowHpHandler();
    }

    public void EnableHealthBar(bool isEnable) => uiHealthBar?.Node.IsOn = isEnable;

    public void EnableVisual(bool isEnable)
    {
        mainMesh?.Node.IsOn = isEnable;
        mainBoneTransform?.IsOn = isEnable;
        IsVisualEnabled = isEnable;
    }

    /// <summary>Whoever is hidden with his model shows no bar.</summary>
    protected override void Enable() => EnableHealthBar(true);

    protected override void Disable() => EnableHealthBar(false);
}
