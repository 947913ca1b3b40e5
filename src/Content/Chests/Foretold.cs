namespace Content;

/// <summary>Says what a chest holds that nobody sees yet.</summary>
internal sealed class Foretold(BaseChest chest, RewardedChestView plate) : Component
{
    protected override void Start() => plate.Initialize(chest.ResourcesToDrop);
}
