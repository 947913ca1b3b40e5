namespace Content;

internal sealed class FlyingShot(Body body, float speed) : Component, IPhysicsStep, ICollided
{
    private const float Push = 3;

    private float damage, secondsLeft;

    public static Template<FlyingShot> Make(string name, int layer, Model model, float speed) => new($"Skirmish/{name}", () =>
    {
        var body = new Body { IsSwept = true };
        return new Node { Layer = layer, Components = { body, new SphereCollider(0.08f), new FlyingShot(body, speed), new ModelView { Model = model } } };
    });

    public void Fly(float damage, float metres)
    {
        body.Velocity = Node.Forward * speed;
        (this.damage, secondsLeft) = (damage, metres / speed);
    }

    void IPhysicsStep.PhysicsStep()
    {
        secondsLeft -= Clock.PhysicsStep;
        if (secondsLeft <= 0)
            Pool.Return(Node);
    }

    void ICollided.Struck(in Collision collision)
    {
        if (secondsLeft <= 0)
            return;
        secondsLeft = 0;
        var victim = collision.Other.Node.Get<Combatant>();
        victim?.Hurt(damage, Node.Forward * Push);
        Glimpse.Of(victim is null ? ShotEffects.Spark : ShotEffects.Hit, collision.Point);
        Pool.Return(Node);
    }
}
