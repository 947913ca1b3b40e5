namespace Content;

/// <summary>Stays over the whole menu: a bar with its parts, the player's rank, and the way to the settings.</summary>
public sealed class MainMenuUniversalWindow : MenuWindow, ITranslated
{
    public event Action<MenuPartType>? OnButtonClicked;

    /// <summary>One for each part, in the order of the bar.</summary>
    public List<MainMenuButton> buttons = [];

    /// <summary>Stands for the icon of a part that is not open.</summary>
    public required IPicture lockedSprite;
    public Dictionary<MenuPartType, ButtonInfo> buttonInfos = [];
    public required RankView rankView;

    /// <summary>Takes the settings button to the place of the rank while that is hidden.</summary>
    public required BaseAnimation moveUpSettingsButton;

    private MainMenuButton? currentSelectedButton;

    public override void Show(BaseWindowInfo screenInfo)
    {
        base.Show(screenInfo);
        if (screenInfo is not MainMenuUniversalWindowInfo info)
            return;
        for (var i = 0; i < buttons.Count; i++)
        {
            if (buttonInfos.TryGetValue(info.buttonTypes[i], out var look))
                Setup(buttons[i], info.buttonTypes[i], look, info);
        }
        rankView.UpdateViewByCurrentRank();
    }

    public void Translate()
    {
        foreach (var button in buttons)
        {
            if (buttonInfos.TryGetValue(button.MenuPartType, out var look))
                button.buttonNameText.Text = look.Name;
        }
    }

    public void ShowRank()
    {
        rankView.Show();
        moveUpSettingsButton.Hide();
    }

    public void HideRank()
    {
        rankView.Hide();
        moveUpSettingsButton.Show();
    }

    /// <summary>As if the player had pressed it.</summary>
    public void SelectMenuButton(MenuPartType type)
    {
        if (GetMenuPartButtonTransform(type) is { } button)
            Button_OnClicked(button);
    }

    public MainMenuButton? GetMenuPartButtonTransform(MenuPartType type) => buttons.Find(button => button.MenuPartType == type);

    protected override void Wake()
    {
        base.Wake();
        RankManager.OnRankPointsChanged += RankManager_OnRankPointsChanged;
    }

    protected override void SettingsButton_OnClick() => WindowManager.Instance.ShowWindow(WindowType.MenuSettingsWindow);

    protected override void Destroyed()
    {
        base.Destroyed();
        RankManager.OnRankPointsChanged -= RankManager_OnRankPointsChanged;
    }

    private void Setup(MainMenuButton button, MenuPartType type, ButtonInfo look, MainMenuUniversalWindowInfo info)
    {
        button.IconImage.Rect.AnchoredPosition = look.iconAnchors;
        button.IconImage.Rect.Size = look.size;
        button.Setup(type, look.Name, lockedSprite, look.icon, look.selectedIconAnchorsOffset);
        var towersLevel = AbTestController.TowerUpgradeAvailableLevel;
        if (type == MenuPartType.Towers && (ProgressManager.CurrentLevelNumber < towersLevel || towersLevel < 0))
            button.LockByLevel(towersLevel);
        else if (info.comingTypes.Contains(type))
            button.LockByLevel(-1);
        button.Button.Clicked += _ => Button_OnClicked(button);
        if (type != info.selectedButtonType)
            return;
        currentSelectedButton = button;
        button.Select();
    }

    private void Button_OnClicked(MainMenuButton button)
    {
        if (button.IsLocked)
            return;
        currentSelectedButton?.Deselect();
        currentSelectedButton?.Unlock();
        currentSelectedButton = button;
        button.Select();
        button.Lock();
        OnButtonClicked?.Invoke(button.MenuPartType);
    }

    private void RankManager_OnRankPointsChanged(int points) => rankView.UpdateViewByCurrentRank();
}
