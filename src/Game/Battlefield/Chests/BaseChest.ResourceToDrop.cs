namespace Game;

public partial class BaseChest
{
    /// <summary>Some pickups of one kind.</summary>
    public sealed class ResourceToDrop
    {
        public ITemplate<Resource>? resourceToDrop;

        /// <summary>In each pickup.</summary>
        public int resourceAmount;

        /// <summary>How many pickups.</summary>
        public int resourcesToDrop;

        public int Total => resourceAmount * resourcesToDrop;

        /// <summary>Null without a pickup.</summary>
        public CurrencyType? CurrencyType => resourceToDrop?.Authored.CurrencyType;
    }
}
