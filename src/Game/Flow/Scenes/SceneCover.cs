namespace Game;

/// <summary>
/// Lies over the whole screen while one scene gives way to the next. Its info's <see cref="BaseWindowInfo.onShowed"/> says when all is covered.
/// </summary>
public abstract class SceneCover : BaseWindow
{
    /// <summary>How much of the screen is covered, from 0 to 1.</summary>
    public float Cover { get; protected set; }

    /// <summary>The new scene stands.</summary>
    public abstract void Uncover();
}
