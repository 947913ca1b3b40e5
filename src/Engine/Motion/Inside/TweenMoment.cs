namespace Engine;

/// <summary>When a tween calls somebody.</summary>
internal enum TweenMoment
{
    Begin,
    Step,

    /// <summary>What a delayed call was made for.</summary>
    Due,
    Loop,
    Done,
}
