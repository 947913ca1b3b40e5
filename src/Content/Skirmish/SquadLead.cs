namespace Content;

/// <summary>The point that the squad follows. The joystick moves it.</summary>
internal sealed class SquadLead(BattleMap map) : Component
{
    private const float Speed = 6, Gap = 1.3f, Width = 9, First = 4;

    /// <summary>In steps, round the middle.</summary>
    private static readonly Vector2[] places = [new(0, 0), new(-1, 0), new(1, 0), new(0, 1), new(-1, 1), new(1, 1), new(0, -1), new(-1, -1), new(1, -1)];

    private readonly float end = map.End;

    public static SquadLead? Present { get; private set; }

    public Vector3 PlaceOf(int number) => Node.Position + new Vector3(places[number].X, 0, places[number].Y) * Gap;

    protected override void Enable()
    {
        Present = this;
        FloatingJoystick.OnJoystickStatic += Go;
    }

    protected override void Disable()
    {
        Present = null;
        FloatingJoystick.OnJoystickStatic -= Go;
    }

    private void Go(Vector2 direction)
    {
        var place = Node.Position + new Vector3(direction.X, 0, direction.Y) * (Speed * Clock.PhysicsStep);
        Node.Position = new Vector3(Math.Clamp(place.X, -Width, Width), 0, Math.Clamp(place.Z, First, end));
    }
}
