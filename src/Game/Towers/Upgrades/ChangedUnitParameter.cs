namespace Game;

/// <summary>By how much a star changes something, as the player is told.</summary>
public readonly record struct ChangedUnitParameter(UpgradeUnitParameterType upgradeUnitParameterType, float valueDifference);
