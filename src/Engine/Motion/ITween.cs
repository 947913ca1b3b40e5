namespace Engine;

/// <summary>A <see cref="Tween"/> or a <see cref="Sequence"/>: whatever takes the settings of <see cref="TweenSettings"/>.</summary>
public interface ITween
{
    /// <summary>Null once the tween is over, also when its core serves somebody else by now.</summary>
    internal TweenCore? Core { get; }
}
