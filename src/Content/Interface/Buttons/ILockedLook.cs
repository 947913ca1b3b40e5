namespace Content;

/// <summary>Shows on a button whether it is locked.</summary>
public interface ILockedLook
{
    void ShowLocked(bool isLocked);
}
