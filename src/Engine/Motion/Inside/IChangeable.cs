namespace Engine;

/// <summary>A tween whose two ends can be set anew.</summary>
internal interface IChangeable<in T> where T : struct
{
    void SetFrom(T value);
    void SetTo(T value);
}
