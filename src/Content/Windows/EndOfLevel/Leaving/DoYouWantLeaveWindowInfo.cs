namespace Content;

public sealed class DoYouWantLeaveWindowInfo : BaseWindowInfo
{
    public Action? onStayPress, onLeavePress, onClosePress;
}
