namespace Engine;

public static class Cameras
{
    internal static void Step() { }
}
