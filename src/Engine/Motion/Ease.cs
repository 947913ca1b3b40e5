namespace Engine;

/// <summary>How a tween gathers speed and loses it.</summary>
public enum Ease
{
    Linear,
    InSine, OutSine, InOutSine,
    InQuad, OutQuad, InOutQuad,
    InCubic, OutCubic, InOutCubic,
    InBack, OutBack, InOutBack,

    /// <summary>The tween's own <see cref="Engine.Curve"/>.</summary>
    Curve,
}
