namespace Content;

/// <summary>What all kinds of badges use.</summary>
public sealed class SharedNotificationInfo
{
    public required MainMenuManager mainMenuManager;
}
