namespace Content;

/// <summary>A part of the menu in the bar. One that is not open yet says when it will be.</summary>
public sealed class MainMenuButton : CustomButton
{
    private const int HighestLevelShown = 999;

    public required Label buttonNameText;
    public required Image iconImage;

    /// <summary>Where its badge goes.</summary>
    public required Rect alertRect;

    /// <summary>Shown while it is chosen.</summary>
    public List<BaseAnimation> selectButtonAnimations = [];
    public required LocalMoveAnimation iconLocalMoveAnimation;
    public required ITemplate<ComingSoonLabel> comingSoonLabelPrefab;

    private IPicture? mainMenuSprite, lockSprite;

    /// <summary>The level that opens the part; -1 when nobody knows.</summary>
    private int lockedByLevel = -1;

    public MenuPartType MenuPartType { get; private set; }

    /// <summary>The part is not open yet. The button itself can be pressed all the same.</summary>
    public new bool IsLocked { get; private set; }
    public Image IconImage => iconImage;
    public Rect AlertRect => alertRect;

    public void Setup(MenuPartType menuPartType, string buttonName, IPicture lockedSprite, IPicture icon, Vector2 selectedIconPosition)
    {
        MenuPartType = menuPartType;
        lockSprite = lockedSprite;
        mainMenuSprite = icon;
        buttonNameText.Text = buttonName;
        SetSprite(icon);
        iconLocalMoveAnimation.RewriteOffset(selectedIconPosition);
    }

    public void LockByLevel(int rank)
    {
        IsLocked = true;
        lockedByLevel = rank;
        SetSprite(lockSprite);
    }

    public void UnlockMenuPart()
    {
        IsLocked = false;
        SetSprite(mainMenuSprite);
    }

    public void SetSprite(IPicture? sprite) => iconImage.Picture = sprite;

    /// <summary>Stands before its neighbours.</summary>
    public void Select()
    {
        selectButtonAnimations.Show();
        Node.Order = int.MaxValue;
    }

    public void Deselect() => selectButtonAnimations.Hide();

    public void PlayComingSoonAnimations()
    {
        if (!IsLocked)
            return;
        var label = comingSoonLabelPrefab.Create(Node);
        label.Play();
        label.SetText(lockedByLevel is > 0 and <= HighestLevelShown ? LocalizedTexts.GetUnlockedOnLocationText(lockedByLevel) : LocalizedTexts.ComingSoonText);
    }

    protected override void Start() => Button.Clicked += _ => PlayComingSoonAnimations();
}
