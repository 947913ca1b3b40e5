namespace Engine;

public static class Animators
{
    internal static void Step() { }
}
