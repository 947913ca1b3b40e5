namespace Game;

/// <summary>The sign over a unit that nothing can hurt now.</summary>
public sealed class BlockDamageInGameNotificationItem : BaseDamageInGameNotificationItem;
