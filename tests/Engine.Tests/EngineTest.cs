namespace Engine.Tests;

/// <summary>A new game without a window for each test, and ears for what its parts have to tell.</summary>
public abstract class EngineTest
{
    private static readonly List<string> heard = [];

    protected EngineTest()
    {
        App.Reset(new AppOptions { Seed = 1 });
        heard.Clear();
    }

    protected static void Frame(int count = 1)
    {
        for (var i = 0; i < count; i++)
            App.Frame(Clock.PhysicsStep);
    }

    protected static void Near(Vector3 expected, Vector3 actual) => Yard.Near(expected, actual);

    protected static void Hear(string what) => heard.Add(what);

    /// <summary>A call that is heard.</summary>
    protected static Action Tell(string what) => () => Hear(what);

    /// <summary>All since the last look.</summary>
    protected static string Heard
    {
        get
        {
            var all = string.Join(", ", heard);
            heard.Clear();
            return all;
        }
    }
}
