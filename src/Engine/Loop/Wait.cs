namespace Engine;

/// <summary>What a routine waits for: <c>yield return Wait.Seconds(2);</c></summary>
public readonly struct Wait
{
    internal enum Kind { Frame, Seconds, RealSeconds, Until, FrameEnd }

    private Wait(Kind kind, float length = 0, Func<bool>? condition = null)
    {
        Type = kind;
        Length = length;
        Condition = condition;
    }

    internal Kind Type { get; }
    internal float Length { get; }
    internal Func<bool>? Condition { get; }

    public static Wait Frame => default;

    /// <summary>After all steps of this frame, when layout is settled and before it is drawn.</summary>
    public static Wait FrameEnd => new(Kind.FrameEnd);

    public static Wait Seconds(float gameTime) => new(Kind.Seconds, gameTime);

    public static Wait RealSeconds(float realTime) => new(Kind.RealSeconds, realTime);

    /// <summary>Asked once a frame, at first in this one.</summary>
    public static Wait Until(Func<bool> condition) => new(Kind.Until, 0, condition);

    public static Wait For(SceneLoad load) => Until(() => load.IsDone);

    public static Wait For(Routine routine) => Until(() => routine.IsDone);
}
