namespace Content;

/// <summary>Stays over a place in the world. It hangs at the canvas's lower left corner.</summary>
public class TransformJoinedUiItem : Piece, ILateStep
{
    private Camera? mainCamera;
    private Node? joinedTransform;
    private Vector2 offset;

    public virtual bool IsActive { get; set; }

    /// <param name="offset">canvas units</param>
    public void Setup(Camera mainCamera, Node joinedTransform, Vector2 offset)
    {
        this.mainCamera = mainCamera;
        this.joinedTransform = joinedTransform;
        this.offset = offset;
    }

    void ILateStep.LateStep()
    {
        if (IsActive && mainCamera.Exists() && joinedTransform.Exists())
            Rect.AnchoredPosition = mainCamera.ToCanvas(joinedTransform.Position) + offset;
    }
}
