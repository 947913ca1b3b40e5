using System.Diagnostics;

namespace Game;

/// <summary>Remarks of the code to its makers. They are left out of every build that does not define REMARKS.</summary>
public static class CustomDebug
{
    private const string Symbol = "REMARKS";

    public static bool IsReleaseBuild => true;

    [Conditional(Symbol)]
    public static void Log(object message) => Engine.Log.Write($"{message}");

    [Conditional(Symbol)]
    public static void LogWarning(object message) => Engine.Log.Warn($"{message}");

    [Conditional(Symbol)]
    public static void LogError(object message) => Engine.Log.Error($"{message}");
}
