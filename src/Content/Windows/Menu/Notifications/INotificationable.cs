namespace Content;

/// <summary>Keeps the badges of one kind up to date until it is disposed, which may happen twice.</summary>
public interface INotificationable : IDisposable
{
    /// <summary>Once a second, and in the frame after something has changed.</summary>
    void Refresh();
}
