namespace Engine;

public static class Pointers
{
    internal static void Step() { }
}
