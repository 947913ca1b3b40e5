namespace Content;

/// <summary>Flies in from behind the player, sets the squad down, and leaves over the hills. It looks along +x when it stands.</summary>
public static class SquadHelicopter
{
    private const float Seconds = 2.5f, Yaw = 70;

    /// <summary>From its landing place.</summary>
    private static readonly Vector3[]
        arrival = [new(-16, 9, -18), new(-8, 6.5f, -9), new(-1.4f, 3, -1.6f), Vector3.Zero],
        departure = [Vector3.Zero, new(0.6f, 3.2f, 0.4f), new(6, 7, 8), new(18, 13, 26)];

    public static readonly Template<Helicopter> Template = new("Vehicles/SquadHelicopter", static () =>
    {
        var animator = new Animator { Figure = AircraftFigures.Helicopter };
        var body = new Node("Body")
        {
            Components =
            {
                new ModelView { Model = AircraftFigures.Helicopter.Model }, animator,
                new Speaker { Sound = MachineSounds.Helicopter, Loops = true, InWorld = 1, StartsByItself = true },
            },
        };
        return new Node
        {
            LocalAngles = new Vector3(0, Yaw, 0),
            Components = { new Helicopter { animator = animator, landPath = node => Fly(node, arrival, Ease.OutQuad), flyAwayPath = node => Fly(node, departure, Ease.InQuad) } },
            Children = { body },
        };
    });

    private static Tween Fly(Node node, Vector3[] way, Ease ease)
    {
        var place = node.LocalPosition;
        return node.FollowLocally(new Engine.Path().Smooth([.. way.Select(point => place + point)]), Seconds).SetEase(ease);
    }
}
