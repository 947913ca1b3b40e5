namespace Game;

public sealed class UpgradedMultiplier
{
    public float multiplier = 1;
}
