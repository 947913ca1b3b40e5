namespace Content;

/// <summary>One of the enemy: walks down his road, stops to fight, falls, and comes again.</summary>
internal sealed class Marcher(Combatant self, Gunner gunner, Body body, ArmedPerson person) : Component, IPhysicsStep
{
    private const float SlowPush = 0.5f, FastPush = 0.9f, StandsAt = 2.5f, RoadWidth = 2.6f, LieSeconds = 2.5f, ChanceOfCoin = 0.35f, DegreesPerSecond = 240;

    private static readonly Parameter running = "IsRunning";

    private Vector2[] road = [];
    private int next;
    private float aside, push;

    public void Begin(Vector2[] onRoad, int from)
    {
        (road, next) = (onRoad, from);
        aside = Dice.Game.Between(-RoadWidth, RoadWidth) / 2;
        push = Dice.Game.Between(SlowPush, FastPush);
    }

    protected override void Wake() => self.Fallen += Fall;

    protected override void Enable() => body.IsKinematic = false;

    void IPhysicsStep.PhysicsStep()
    {
        if (!self.IsStanding || next >= road.Length)
            return;
        var way = new Vector3(road[next].X + aside, 0, road[next].Y) - Node.Position;
        if (way.LengthSquared() < 1 && ++next == road.Length)
        {
            Pool.Return(Node);
            return;
        }
        way = Vector3.Normalize(way with { Y = 0 });
        var isWalking = gunner.Foe is not { } foe || Vector3.Distance(foe.Node.Position, Node.Position) > StandsAt;
        person.Animator.SetBool(running, isWalking);
        if (isWalking)
            body.AddVelocity(way * push);
        Node.Rotation = Turning.Step(Node.Rotation, Turning.Towards(way), DegreesPerSecond * Clock.PhysicsStep);
    }

    private void Fall(Vector3 push)
    {
        body.IsKinematic = true;
        person.Limp.Fall(push + Vector3.UnitY * 2);
        if (Dice.Game.Hits(ChanceOfCoin))
            Loot.Throw(Node.Position);
        Tweens.Delay(LieSeconds, Node, static node => Pool.Return(node));
    }
}
