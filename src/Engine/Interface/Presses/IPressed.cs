namespace Engine;

/// <summary>Follows a touch that began on its node: every move from the first unit on, also outside, until it is lifted.</summary>
public interface IPressed
{
    void PressBegan(Touch touch);
    void PressMoved(Touch touch) { }
    void PressEnded(Touch touch);
}
