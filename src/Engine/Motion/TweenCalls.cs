namespace Engine;

/// <summary>Which calls run when a tween jumps to its end.</summary>
public enum TweenCalls
{
    None,

    /// <summary>Its own, but none of those inside a sequence.</summary>
    Own,
    All,
}
