namespace Game;

/// <summary>What a window is told when it opens, and whom it tells what. Windows that need more derive their own.</summary>
public class BaseWindowInfo
{
    /// <summary>It has closed: true if it was destroyed, false if it is only out of sight.</summary>
    public Action<bool>? onHided;

    /// <summary>It has come in and can be pressed.</summary>
    public Action? onShowed;
}
