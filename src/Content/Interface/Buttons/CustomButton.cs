namespace Content;

/// <summary>
/// What every button of the game can do: be pressed, locked, shown and hidden. <see cref="PushButton"/> and <see cref="QuietButton"/> have looks;
/// by itself it is a place that takes clicks. What is not set is looked for on its node.
/// </summary>
public class CustomButton : Piece
{
    public event Action<CustomButton>? OnClick;

    public Button? button;
    public Image? buttonImage;
    public BaseAnimation? showHideAnimation;

    /// <summary>Pictures of the two looks; without one the picture stays as it is.</summary>
    public IPicture? normalSprite, lockedSprite;

    /// <summary>The image takes the size of its new picture.</summary>
    public bool shouldSetNativeSize;

    public PressedButtonAnimation? pressedButtonAnimation;
    public bool isLockedOnStart;
    public Label? buttonText;

    /// <summary>Locking changes the caption too.</summary>
    public bool isNeedChangeTextStyle;

    /// <summary>Null: as the caption was before.</summary>
    public Colour? normalTextColor;

    /// <summary>Left clear, the colour stays.</summary>
    public Colour lockedTextColor;

    public TextStyle? normalTextMaterial, lockedTextMaterial;

    /// <summary>Its own reaction to a click, before all listeners.</summary>
    public Action? Action
    {
        init => Button.Action = value;
    }

    public bool IsLocked { get; set; }
    public Button Button => button ??= ((Node)this).Get<Button>() ?? AddButton();
    public Image? Image => buttonImage ??= Get<Image>();
    public IPicture? NormalSprite => normalSprite ??= Image?.Picture;
    public Label? ButtonText => buttonText ??= Node.GetBelow<Label>(alsoInactive: true);
    public BaseAnimation? ShowHideAnimation => showHideAnimation ??= Get<BaseAnimation>();

    /// <summary>One without an animation is shown as long as its node is on.</summary>
    public bool IsShow => ShowHideAnimation?.IsShow ?? Node.IsOn;

    private PressedButtonAnimation? Squeeze => pressedButtonAnimation ??= Get<PressedButtonAnimation>();

    public virtual void Lock()
    {
        NoteNormalLook();
        ShowLook(lockedSprite, lockedTextColor == default ? null : lockedTextColor, lockedTextMaterial);
        SetLock(true);
    }

    public virtual void Unlock()
    {
        NoteNormalLook();
        ShowLook(normalSprite, normalTextColor, normalTextMaterial);
        SetLock(false);
    }

    /// <summary>Unless told otherwise, it can be pressed afterwards, also when it looks locked.</summary>
    public void Show(Action? callback = null, bool isNeedUnlock = true)
    {
        if (ShowHideAnimation is { IsShow: false } animation)
            animation.Show(callback: Finish);
        else
            Finish();

        void Finish()
        {
            callback?.Invoke();
            if (isNeedUnlock)
                SetWorks(true);
        }
    }

    public void Hide(bool isImmediate = false, Action? callback = null)
    {
        SetWorks(false);
        if (ShowHideAnimation is { IsShow: true } animation)
            animation.Hide(isImmediate, callback);
        else
            callback?.Invoke();
    }

    public void SetText(string text) => ButtonText?.Text = text;

    /// <summary>As if the player had done it.</summary>
    public void Click() => Button.Click();

    public void SetLocked(bool isLocked)
    {
        if (isLocked == IsLocked)
            return;
        if (isLocked)
            Lock();
        else
            Unlock();
    }

    /// <summary>For those with a look of their own for it.</summary>
    protected virtual void ShowLocked(bool isLocked) { }

    protected override void Wake()
    {
        if (isLockedOnStart)
            Lock();
        Button.Clicked += _ => OnClick?.Invoke(this);
    }

    private void NoteNormalLook()
    {
        normalSprite ??= Image?.Picture;
        normalTextColor ??= ButtonText?.Colour;
        normalTextMaterial ??= ButtonText?.Style;
    }

    private void ShowLook(IPicture? sprite, Colour? textColour, TextStyle? textMaterial)
    {
        if (sprite is not null && Image is { } image)
        {
            image.Picture = sprite;
            if (shouldSetNativeSize)
                image.TakeNaturalSize();
        }
        if (!isNeedChangeTextStyle || ButtonText is not { } caption)
            return;
        caption.Colour = textColour ?? caption.Colour;
        caption.Style = textMaterial ?? caption.Style;
    }

    private Button AddButton()
    {
        var added = new Button();
        Components.Add(added);
        return added;
    }

    private void SetLock(bool isLocked)
    {
        ShowLocked(isLocked);
        SetWorks(!isLocked);
        IsLocked = isLocked;
    }

    private void SetWorks(bool isWorking)
    {
        Squeeze?.IsAnimationLocked = !isWorking;
        Button.IsOn = isWorking;
    }
}
