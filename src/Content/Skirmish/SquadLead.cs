namespace Content;

/// <summary>The point that the squad follows. A finger anywhere, the mouse, the arrows or W, A, S and D move it.</summary>
internal sealed class SquadLead(BattleMap map) : Component, IFrameStep, IPhysicsStep
{
    private const float Speed = 6, Gap = 1.3f, StickReach = 135, Width = 9, First = 4;

    /// <summary>In steps, round the middle.</summary>
    private static readonly Vector2[] places = [new(0, 0), new(-1, 0), new(1, 0), new(0, 1), new(-1, 1), new(1, 1), new(0, -1), new(-1, -1), new(1, -1)];

    private readonly float end = map.End;
    private Vector2 wish;

    public static SquadLead? Present { get; private set; }

    public required Node Ring { get; init; }

    public Vector3 PlaceOf(int number) => Node.Position + new Vector3(places[number].X, 0, places[number].Y) * Gap;

    protected override void Enable() => Present = this;

    protected override void Disable() => Present = null;

    void IFrameStep.FrameStep()
    {
        var touch = Touches.All.Count > 0 ? Touches.All[0] : null;
        Ring.IsOn = touch is not null;
        wish = touch is null ? Wished() : (touch.Position - touch.Start) / StickReach;
        if (wish.LengthSquared() > 1)
            wish = Vector2.Normalize(wish);
        if (touch is null)
            return;
        Ring.Rect.AnchoredPosition = touch.Start;
        Ring.Children[0].Rect.AnchoredPosition = wish * StickReach;
    }

    void IPhysicsStep.PhysicsStep()
    {
        var place = Node.Position + new Vector3(wish.X, 0, wish.Y) * (Speed * Clock.PhysicsStep);
        Node.Position = new Vector3(Math.Clamp(place.X, -Width, Width), 0, Math.Clamp(place.Z, First, end));
    }

    private static Vector2 Wished() => new(
        Axis(Key.Right, Key.D) - Axis(Key.Left, Key.A), Axis(Key.Up, Key.W) - Axis(Key.Down, Key.S));

    private static float Axis(Key arrow, Key letter) => Keys.IsHeld(arrow) || Keys.IsHeld(letter) ? 1 : 0;
}
