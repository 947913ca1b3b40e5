namespace Engine;

/// <summary>What a tween does at the end of each round.</summary>
public enum Loop
{
    StartOver,
    BackAndForth,

    /// <summary>Each round goes on from where the last one ended.</summary>
    GoOn,
}
