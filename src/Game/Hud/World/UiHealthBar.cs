namespace Game;

/// <summary>The health bar of a unit.</summary>
public sealed class UiHealthBar : BaseUiHealthBar;
