namespace Game;

/// <summary>The package itself, as it is opened before the player's eyes.</summary>
public sealed class OpenPackageView : Component
{
    public const string UNZIP_KEY = "Unzip", UNZIPED_IDLE_ANIMATION_KEY = "UnzipedAnimationIdle";

    /// <summary>It begins to open.</summary>
    public event Action? OnOpened;

    public required Animator animator;

    public void PlayOpenAnimation()
    {
        animator.Play(UNZIP_KEY);
        OnOpened?.Invoke();
    }

    /// <summary>Open at once.</summary>
    public void ForceCompleteOpenAnimation() => animator.Play(UNZIPED_IDLE_ANIMATION_KEY);
}
