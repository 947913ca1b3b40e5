namespace Game;

/// <summary>What it leaves behind.</summary>
public partial class Enemy
{
    private const float RESOURCE_SPAWN_OFFSET = 0.2f;

    /// <summary>Seconds after death; below 0 at once.</summary>
    public float delayToDropResources = -1;
    public List<ResourceSettings> resources = [];

    /// <summary>With which a pickup is thrown; sideways at most so much.</summary>
    public float dropUpForce, dropSideForce;

    /// <summary>Pickups fall through the dead body.</summary>
    public bool shouldResourcesIgnoreRagdoll;

    public List<ResourceSettings> DroppedResources => resources;

    public void SetDropResources(List<ResourceSettings> resources) => this.resources = resources;

    private void DropResources() =>
        Tweens.Delay(delayToDropResources, this, static enemy => enemy.DropAll()).SetClock(TweenClock.Real).LinkTo(Node);

    private void DropAll()
    {
        foreach (var settings in resources)
        {
            if (settings.resource is null)
                continue;
            var amount = settings.resourceAmount.RandomValue();
            var isLucky = Dice.Game.Hits(settings.dropChance);
            if (amount > 0 && isLucky)
                Drop(settings.resource, amount);
        }
    }

    private void Drop(ITemplate<Resource> template, int amount)
    {
        var aside = Dice.Game.InSphere() * dropSideForce;
        var pickup = Pool.Take(template, Position + Vector3.UnitY * RESOURCE_SPAWN_OFFSET);
        if (shouldResourcesIgnoreRagdoll && ragdoll is not null)
        {
            foreach (var bone in ragdoll.Bones)
                Physics.Ignore(bone.MainCollider!, pickup.MainCollider!);
        }
        pickup.Initialize(amount, isFromEnemy: true);
        pickup.MainRigidbody?.AddForce(aside with { Y = dropUpForce });
    }

    /// <summary>One pickup.</summary>
    public sealed class ResourceSettings
    {
        /// <summary>Without one, nothing drops.</summary>
        public ITemplate<Resource>? resource;

        /// <summary>Never its upper end.</summary>
        public MinMaxInt resourceAmount = new();

        /// <summary>From 0 to 1.</summary>
        public float dropChance;
    }
}
