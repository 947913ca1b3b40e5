namespace Game;

/// <summary>
/// Covers every change of scene. Its info's <see cref="BaseWindowInfo.onShowed"/> says when all is covered; it opens again with <see cref="Uncover"/>.
/// </summary>
public sealed class MapTransitionWindow : BaseWindow
{
    /// <summary>The new scene stands.</summary>
    public void Uncover() => Hide(null, isNeedDestroy: false);
}
