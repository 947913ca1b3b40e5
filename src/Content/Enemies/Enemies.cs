namespace Content;

/// <summary>
/// Those who do not simply march: riflemen who come in another way, what brings them, and what never leaves its place. Each has a file of its own.
/// </summary>
public static partial class Enemies
{
    private static HealthSettings OnceOnly() => new() { healthPoints = 1, canHeal = false, canRespawn = false };

    private static Node Flying(Figure figure) => new("Plane")
    {
        Components =
        {
            new ModelView { Model = figure.Model }, new Animator { Figure = figure },
            new Speaker { Sound = MachineSounds.Plane, Loops = true, InWorld = 1, StartsByItself = true },
        },
    };
}
