namespace Game;

/// <summary>A soldier, tower or skill that a reward may turn out to be.</summary>
/// <param name="count">how many of it the player has</param>
/// <param name="isOpened">he has one, or can use it</param>
public readonly record struct RewardTypeCardInfo<T>(T type, int count, bool isOpened);
