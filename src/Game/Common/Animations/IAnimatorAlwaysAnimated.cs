namespace Game;

/// <summary>A unit that may have to move on while nobody sees it.</summary>
public interface IAnimatorAlwaysAnimated
{
    Animator? Animator { get; }
}
