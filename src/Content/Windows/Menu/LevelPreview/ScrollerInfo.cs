namespace Content;

/// <summary>How a row feels under the finger.</summary>
public sealed class ScrollerInfo
{
    /// <summary>Metres for each canvas unit of the finger's way. Below 0 the row follows the finger.</summary>
    public float scrollSpeed = -0.01f;

    /// <summary>Of the glide to an element.</summary>
    public TweenAnimationInfo centeringAnimationInfo = new();

    /// <summary>Sizes of an element: a whole distance away from the middle, and in it.</summary>
    public MinMaxValue scale = new(1, 1);
}
