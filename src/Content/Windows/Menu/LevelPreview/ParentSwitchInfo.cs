namespace Content;

/// <summary>Something that hangs elsewhere while the player looks through the levels, such as the sky.</summary>
public sealed class ParentSwitchInfo
{
    public required Node transform, oldParent, newParent;

    public void Switch(bool isOld) => transform.SetParent(isOld ? oldParent : newParent);
}
