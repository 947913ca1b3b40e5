namespace Content;

/// <summary>A button over a place in the world. It goes when it is pressed.</summary>
public sealed class TransformJoinedButton : TransformJoinedUiItem
{
    public required Button button;

    /// <summary>Seen while it is active.</summary>
    public required Node root;

    private Action? onButtonClick;

    public override bool IsActive
    {
        get => base.IsActive;
        set => base.IsActive = root.IsOn = value;
    }

    /// <param name="offset">canvas units</param>
    public void Initialize(Camera camera, Node spawnTransform, Vector2 offset, Action? onButtonClick)
    {
        Setup(camera, spawnTransform, offset);
        this.onButtonClick = onButtonClick;
        IsActive = true;
    }

    protected override void Wake() => button.Clicked += _ => Press();

    private void Press()
    {
        IsActive = false;
        onButtonClick?.Invoke();
    }
}
