namespace Game;

public sealed class DefenceUnitDefaultUpgrades : DefenceUnitUpgradesWithInfo<RemoteUpgradeInfo>;
