namespace Player;

/// <summary>All that the player has to act with.</summary>
internal sealed class Finger
{
    private const int Thumb = 1, Tip = 2;

    /// <summary>How far from its resting place it pulls the stick, in canvas units.</summary>
    private const float Pull = 150;

    /// <summary>Where the thumb likes to lie, best first: sometimes there is something to press.</summary>
    private static readonly Vector2[] rests = [new(540, 560), new(300, 480), new(780, 640), new(300, 860), new(780, 960)];

    private Vector2 rest;
    private bool isDown;

    /// <summary>No window lies over the stick.</summary>
    public static bool CanSteer => FindRest() is not null;

    /// <summary>Pulls the stick this way; upwards is away from the player.</summary>
    public void Steer(Vector2 direction)
    {
        if (!isDown && FindRest() is { } free)
        {
            Touches.Press(Thumb, rest = free);
            isDown = true;
        }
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

    /// <summary>Turns the mouse's wheel over a list; upwards brings back its beginning.</summary>
    public static void Scroll(Vector2 point, int notches)
    {
        Touches.Move(0, point);
        Touches.Turn(new Vector2(0, notches));
    }

    private static Vector2? FindRest()
    {
        foreach (var place in rests)
        {
            if (Pointers.Work && Canvases.Find(place)?.Get<Joystick>() is not null)
                return place;
        }
        return null;
    }
}
