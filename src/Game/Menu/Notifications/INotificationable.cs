namespace Game;

/// <summary>Keeps the badges of one kind up to date until it is disposed, which may happen twice.</summary>
public interface INotificationable : IDisposable
{
    /// <summary>The menu is there, and its first part is about to be entered.</summary>
    void Initialize();
}
