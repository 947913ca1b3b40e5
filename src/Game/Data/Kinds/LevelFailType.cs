namespace Game;

/// <summary>Why a level was lost, for analytics.</summary>
public enum LevelFailType
{
    None = 0,
    BaseDestroyed = 1,
    GoHome = 2,
    ContinueDeclined = 3,
}
