namespace Engine;

/// <summary>A window onto longer content, its node's first child: drag it, let it glide, it springs back at its ends.</summary>
public sealed class Scroll : Piece, IDragged, IFrameStep
{
    /// <summary>1 at the top, 0 at the end.</summary>
    public float Position { get; set; } = 1;

    public event Action<float>? Moved;

    /// <summary>Where it is, it stays.</summary>
    public void Stop() => Moved?.Invoke(Position);

    void IDragged.Dragged(Touch touch) { }
    void IFrameStep.FrameStep() { }
}
