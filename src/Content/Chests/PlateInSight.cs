namespace Content;

/// <summary>Tells what is in a chest.</summary>
internal sealed class PlateInSight(RewardedChestView plate) : KeptClear
{
    protected override Vector3? SeenAt => plate.IsShowed ? Node.Position : null;
}
