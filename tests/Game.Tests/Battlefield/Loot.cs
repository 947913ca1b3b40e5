namespace Game.Tests;

/// <summary>Things to pick up.</summary>
internal static class Loot
{
    public static Template<Resource> Of(CurrencyType type) => new($"Pickups/{type}", () =>
    {
        var body = new Body { HasGravity = false, Drag = 1 };
        var solid = new SphereCollider(0.15f);
        var pull = new SphereCollider(2.5f) { IsTrigger = true };
        var touched = new TriggerCollisionChecker();
        var root = new Node();
        var magnet = new ResourceMagnet
        {
            transformToMove = root, pickUpCollider = pull, rigidbody = body, resourceCollider = solid,
            resourcesFlySettings = new ResourcesFlySettings { scaleAnimationInfo = new(0.3f, 0.4f) },
        };
        root.Components.Add(body, solid, new Resource { resourceType = type, mainRigidbody = body, collisionChecker = touched, resourceMagnet = magnet });
        root.Children.Add(
            new Node("Pull") { Components = { pull, magnet } },
            new Node("Touch") { Components = { new SphereCollider(0.4f) { IsTrigger = true }, touched } });
        return root;
    });
}
