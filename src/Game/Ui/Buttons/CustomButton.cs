namespace Game;

/// <summary>
/// What every button of the game can do: be pressed, locked, shown and hidden. It stands on the node of the engine's button:
/// <c>new TextButton("Play") { Components = { new CustomButton() } }</c>. What is not set is looked for there.
/// </summary>
public class CustomButton : Piece
{
    public event Action<CustomButton>? OnClick;

    public Button? button;
    public Image? buttonImage;
    public BaseAnimation? showHideAnimation;

    /// <summary>Pictures of the two looks; a null one leaves the present picture.</summary>
    public IPicture? normalSprite, lockedSprite;

    /// <summary>The image takes the size of its new picture.</summary>
    public bool shouldSetNativeSize;

    public PressedButtonAnimation? pressedButtonAnimation;
    public bool isLockedOnStart;
    public Label? buttonText;

    /// <summary>Locking changes the caption too.</summary>
    public bool isNeedChangeTextStyle;

    public Colour normalTextColor = Colour.White, lockedTextColor = Colour.White;
    public TextStyle? normalTextMaterial, lockedTextMaterial;

    public bool IsLocked { get; set; }
    public Button Button => button ??= Node.Need<Button>();
    public Label? ButtonText => buttonText ??= Node.GetBelow<Label>(alsoInactive: true);
    public BaseAnimation? ShowHideAnimation => showHideAnimation ??= Get<BaseAnimation>();
    public Image? Image => buttonImage ??= Get<Image>();
    public bool IsShow { get; private set; }

    public virtual void Lock()
    {
        Button.IsOn = false;
        IsLocked = true;
    }

    public virtual void Unlock()
    {
        Button.IsOn = true;
        IsLocked = false;
    }

    /// <summary>Unless told otherwise, it can be pressed afterwards, also when it looks locked.</summary>
    public void Show(Action? callback = null, bool isNeedUnlock = true)
    {
        IsShow = true;
        callback?.Invoke();
        if (isNeedUnlock)
            Button.IsOn = true;
    }

    public void Hide(bool isImmediate = false, Action? callback = null)
    {
        IsShow = false;
        Button.IsOn = false;
        callback?.Invoke();
    }

    public void SetText(string text) => ButtonText?.Text = text;

    protected override void Wake()
    {
        if (isLockedOnStart)
            Lock();
        Button.Clicked += _ => OnClick?.Invoke(this);
    }
}
