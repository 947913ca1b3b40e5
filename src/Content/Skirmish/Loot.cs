namespace Content;

/// <summary>A coin that is thrown, rolls, and flies to the squad when it comes near.</summary>
internal sealed class Loot(Body body) : Component, IPhysicsStep
{
    private const int Most = 80;
    private const float Up = 5, Aside = 2, Spin = 4, RestSeconds = 0.8f, Reach = 2.5f, Touch = 0.6f, Speed = 12;

    private static readonly Template<Loot> coin = new("Skirmish/Coin", () =>
    {
        var body = new Body { HasGravity = true, Turns = Axes.All, Drag = 1, SpinDrag = 1 };
        return new Node { Layer = Layer.Pickup, Components = { body, new SphereCollider(0.24f), new ModelView { Model = PickupModels.Coin }, new Loot(body) } };
    });

    private float age;

    static Loot() => App.AtReset(static () => Collected = 0);

    public static int Collected { get; private set; }

    /// <summary>Only so many lie about: the oldest goes.</summary>
    public static void Limit() => Pool.Limit(coin, Most);

    public static void Throw(Vector3 from) => Pool.Take(coin, from + Vector3.UnitY).Fly(Dice.Game.InCircle() * Aside);

    private void Fly(Vector2 side)
    {
        age = 0;
        body.Velocity = new Vector3(side.X, Up, side.Y);
        body.Spin = new Vector3(side.Y, 0, -side.X) * Spin;
    }

    void IPhysicsStep.PhysicsStep()
    {
        age += Clock.PhysicsStep;
        if (age < RestSeconds || SquadLead.Present is not { } lead)
            return;
        var way = lead.Node.Position + Vector3.UnitY - Node.Position;
        var distance = way.Length();
        if (distance < Touch)
        {
            Collected++;
            Glimpse.Of(RewardEffects.Collected, Node.Position);
            Pool.Return(Node);
        }
        else if (distance < Reach)
        {
            body.Velocity = way / distance * Speed;
        }
    }
}
