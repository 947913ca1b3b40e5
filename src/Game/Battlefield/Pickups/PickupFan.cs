namespace Game;

/// <summary>How pickups fly out of whatever held them: to one side, and astray by half the angle at most.</summary>
/// <param name="ScatterAngle">degrees</param>
/// <param name="Force">newtons for one step, to the side</param>
/// <param name="PickDelay">seconds by which each can be collected later than the one before</param>
internal readonly record struct PickupFan(Vector3 From, Vector3 Direction, float ScatterAngle, MinMaxValue Force, float UpForce, float PickDelay)
{
    private const float RESOURCE_SPAWN_OFFSET = 0.2f;

    public void Throw(List<BaseChest.ResourceToDrop> content, bool isFromEnemy, Action<Resource>? thrown = null)
    {
        HapticsManager.Haptic(HapticType.LightImpact);
        for (var kind = 0; kind < content.Count; kind++)
        {
            var drop = content[kind];
            for (var i = 0; drop.resourceToDrop is not null && i < drop.resourcesToDrop; i++)
            {
                var amount = isFromEnemy ? WaveDrops.Take(drop.CurrencyType!.Value, drop.resourceAmount) : drop.resourceAmount;
                if (amount == 0)
                    continue;
                var pickup = Throw(drop.resourceToDrop, amount, isFromEnemy);
                pickup.IncreaseFlyDelay(PickDelay * (i + kind * drop.resourcesToDrop));
                thrown?.Invoke(pickup);
            }
        }
    }

    private Resource Throw(ITemplate<Resource> template, int amount, bool isFromEnemy)
    {
        var astray = float.DegreesToRadians(Dice.Game.Between(-ScatterAngle, ScatterAngle) / 2);
        var push = Direction.ToDirection().RotatePointByYAxis(astray) * Force.RandomValue();
        var pickup = Pool.Take(template, From + Vector3.UnitY * RESOURCE_SPAWN_OFFSET);
        pickup.Initialize(amount, isFromEnemy);
        pickup.MainRigidbody?.AddForce(push with { Y = UpForce });
        return pickup;
    }
}
