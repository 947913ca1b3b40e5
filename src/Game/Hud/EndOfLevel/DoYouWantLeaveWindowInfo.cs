namespace Game;

/// <summary>What each answer does. The window closes only if the answer closes it.</summary>
public sealed class DoYouWantLeaveWindowInfo : BaseWindowInfo
{
    public Action? onStayPress, onLeavePress, onClosePress;
}
