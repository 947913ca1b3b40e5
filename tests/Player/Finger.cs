namespace Player;

/// <summary>All that the player has to act with.</summary>
internal sealed class Finger
{
    private const int Thumb = 1, Tip = 2;

    /// <summary>How far from its resting place it pulls the stick, in canvas units.</summary>
    private const float Pull = 150;

    /// <summary>Nothing to press lies there.</summary>
    private static readonly Vector2 rest = new(540, 560);

    private bool isDown;

    /// <summary>No window lies over the stick.</summary>
    public static bool CanSteer => Pointers.Work && Canvases.Find(rest)?.Get<Joystick>() is not null;

    /// <summary>Pulls the stick this way; upwards is away from the player.</summary>
    public void Steer(Vector2 direction)
    {
        if (!isDown)
            Touches.Press(Thumb, rest);
        isDown = true;
        Touches.Move(Thumb, rest + direction * Pull);
    }

    public void Lift()
    {
        if (isDown)
            Touches.Release(Thumb, rest);
        isDown = false;
    }

    public void Tap(Vector2 point)
    {
        Lift();
        Touches.Press(Tip, point);
        Touches.Release(Tip, point);
    }
}
