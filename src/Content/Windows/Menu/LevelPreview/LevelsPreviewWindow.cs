namespace Content;

/// <summary>Lies over the row of levels: names the one in the middle, says what it brings, and passes on what the finger does.</summary>
public sealed class LevelsPreviewWindow : BaseWindow, ILateStep, ITranslated
{
    /// <summary>So many levels on, or back.</summary>
    public static event Action<int>? OnScrollButtonClick;
    public static event Action? OnCloseClick;

    /// <summary>Where the finger is, in canvas units: the row keeps up with it in any window.</summary>
    public static event Action<Vector2>? OnPointerDownEvent, OnPointerDragEvent, OnPointerUpEvent;

    /// <summary>Locks lie at its height, beside it.</summary>
    public required Rect lockPoint;
    public required ITemplate<PreviewLevelRewardUiItem> levelRewardUiItemPrefab;
    public required ITemplate<Rect> lockPrefab;

    /// <summary>Holds the towers that a level brings.</summary>
    public required Node unlockGrid;
    public List<CustomButton> closeButtons = [];

    /// <summary>One of the two hints: the level must be reached first, or it brings what is shown.</summary>
    public List<BaseAnimation> clearLevelToUnlockTextAnimations = [], clearLevelToClaimTextAnimations = [];
    public List<BaseAnimation> unlockRewardAnimations = [];
    public required Label levelNameText, clearToUnlockText, clearToClaimText;

    /// <summary>Only there for the level that is played next.</summary>
    public required CustomButton selectButton;
    public required CustomUiEventPanel touchPanel;

    /// <summary>And how many levels each goes on.</summary>
    public Dictionary<CustomUiEventPanel, int> scrollButtons = [];

    private readonly List<PreviewLevelRewardUiItem> previewLevelRewardUiItems = [];
    private readonly List<Rect> locks = [];
    private LevelsPreviewWindowInfo? levelsPreviewWindowInfo;
    private bool isWasDrag;

    static LevelsPreviewWindow() => App.AtReset(static () =>
    {
        OnScrollButtonClick = null;
        OnCloseClick = null;
        OnPointerDownEvent = null;
        OnPointerDragEvent = null;
        OnPointerUpEvent = null;
    });

    public List<LevelPreviewContainer> CurrentScrollObjects => levelsPreviewWindowInfo?.previewScrollModeService?.AllActivatedElements ?? [];

    public override void Show(BaseWindowInfo screenInfo)
    {
        base.Show(screenInfo);
        levelsPreviewWindowInfo = screenInfo as LevelsPreviewWindowInfo;
        UpdateLevelInfo();
    }

    public void Translate() => UpdateLevelInfo();

    public void UpdateLevelInfo()
    {
        if (levelsPreviewWindowInfo?.previewScrollModeService is not { } service)
            return;
        var (level, current) = (service.CurrentPreviewLevel, ProgressManager.CurrentLevelNumber);
        if (level == current)
            selectButton.Show();
        else
            selectButton.Hide();
        levelNameText.Text = LocalizedTexts.GetLevelText(level);
        clearToUnlockText.Text = LocalizedTexts.GetClearLevelToUnlock(level);
        clearToClaimText.Text = LocalizedTexts.GetClearLevelToClaim(level);
        if (level > current)
        {
            var bringsTowers = TryPopulateReward(level);
            TryShow(bringsTowers, unlockRewardAnimations);
            ShowCleanToUnlockText(!bringsTowers);
            return;
        }
        if (IsShown(unlockRewardAnimations))
            HideCurrentPreviewUnlock();
        TryShow(false, clearLevelToUnlockTextAnimations);
        TryShow(false, clearLevelToClaimTextAnimations);
        TryShow(false, unlockRewardAnimations);
    }

    /// <summary>False when nothing new can be built there.</summary>
    public bool TryPopulateReward(int level)
    {
        var towers = TowersInfoManager.GetOpenTowersOnLevelIndex(level - 1) ?? [];
        if (IsShown(unlockRewardAnimations))
            HideCurrentPreviewUnlock(Populate);
        else
            Populate();
        return towers.Count > 0;

        void Populate()
        {
            DestroyCurrentUnlockItems();
            foreach (var tower in towers)
            {
                var (item, data) = (levelRewardUiItemPrefab.Create(unlockGrid), CommonObjectsData.GetUpgradedUnitData(tower));
                item.Initialize(data.UnitSprite, data.UnitName);
                item.Show();
                previewLevelRewardUiItems.Add(item);
            }
        }
    }

    public void ShowCleanToUnlockText(bool isShow)
    {
        TryShow(isShow, clearLevelToUnlockTextAnimations);
        TryShow(!isShow, clearLevelToClaimTextAnimations);
    }

    public void HideCurrentPreviewUnlock(Action? callback = null)
    {
        if (previewLevelRewardUiItems.Count == 0)
            callback?.Invoke();
        var left = previewLevelRewardUiItems.Count;
        foreach (var item in previewLevelRewardUiItems)
        {
            item.Hide(() =>
            {
                if (--left == 0)
                    callback?.Invoke();
            });
        }
    }

    public void DestroyCurrentUnlockItems()
    {
        foreach (var item in previewLevelRewardUiItems)
            item.Node.Destroy();
        previewLevelRewardUiItems.Clear();
    }

    /// <summary>One that shows what it is asked to show already calls back at once.</summary>
    public static void TryShow(bool isShow, List<BaseAnimation> animations, Action? callback = null)
    {
        if (IsShown(animations) == isShow)
            callback?.Invoke();
        else if (isShow)
            animations.Show(callback: callback);
        else
            animations.Hide(callback: callback);
    }

    /// <summary>One over each world that is still closed.</summary>
    public void UpdateLocks()
    {
        var count = 0;
        foreach (var preview in CurrentScrollObjects)
        {
            if (!preview.IsLocked || CameraController.Instance.MainCamera is not { } camera)
                continue;
            var across = camera.ToView(preview.Node.Position).X;
            GetLock(count++).AnchoredPosition = new Vector2(View.CanvasSize.X * (across - 0.5f), lockPoint.AnchoredPosition.Y);
        }
        for (var i = count; i < locks.Count; i++)
            locks[i].Node.IsOn = false;
    }

    public Rect GetLock(int index)
    {
        if (index >= locks.Count)
            locks.Add(Pool.Take(lockPrefab, lockPoint.Node.Parent!));
        locks[index].Node.IsOn = true;
        return locks[index];
    }

    void ILateStep.LateStep() => UpdateLocks();

    protected override void Wake()
    {
        foreach (var button in closeButtons)
            button.OnClick += _ => Close();
        touchPanel.OnPointerDownEvent += static (_, touch) => OnPointerDownEvent?.Invoke(touch.Position);
        touchPanel.OnPointerDragEvent += (_, touch) => Drag(touch);
        touchPanel.OnPointerUpEvent += static (_, touch) => OnPointerUpEvent?.Invoke(touch.Position);
        foreach (var (panel, step) in scrollButtons)
            Bind(panel, step);
        LevelPreviewScrollModeService.OnNewLevelInCenter += LevelPreviewScrollModeService_OnNewLevelInCenter;
    }

    protected override void Destroyed()
    {
        base.Destroyed();
        LevelPreviewScrollModeService.OnNewLevelInCenter -= LevelPreviewScrollModeService_OnNewLevelInCenter;
    }

    private static bool IsShown(List<BaseAnimation> animations) => animations is [{ IsShow: true }, ..];

    private void LevelPreviewScrollModeService_OnNewLevelInCenter(int index) => UpdateLevelInfo();

    private void Close()
    {
        foreach (var button in closeButtons)
            button.Lock();
        OnCloseClick?.Invoke();
    }

    /// <summary>A finger that drags from there scrolls as it does anywhere.</summary>
    private void Bind(CustomUiEventPanel panel, int step)
    {
        panel.OnPointerDownEvent += (_, touch) =>
        {
            isWasDrag = false;
            OnPointerDownEvent?.Invoke(touch.Position);
        };
        panel.OnPointerDragEvent += (_, touch) => Drag(touch);
        panel.OnPointerUpEvent += (_, touch) =>
        {
            OnPointerUpEvent?.Invoke(touch.Position);
            if (!isWasDrag)
                OnScrollButtonClick?.Invoke(step);
        };
    }

    private void Drag(Touch touch)
    {
        isWasDrag = true;
        OnPointerDragEvent?.Invoke(touch.Position);
    }
}
