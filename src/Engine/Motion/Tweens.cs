namespace Engine;

public static class Tweens
{
    public static void Delay<T>(float seconds, T state, Action<T> call) => throw new NotImplementedException();
    internal static void PhysicsStep() { }
    internal static void Step() { }
}
