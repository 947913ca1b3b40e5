namespace Content;

/// <summary>What can be done with a soldier, below his open card. Most cards are never opened, so that it is made when it is first asked for.</summary>
public sealed class UnitCardKeys : Component
{
    public required DualButton infoUpgradeButton, equipButton;
    public required BaseAnimation showHideAnimation;
}
