namespace Engine;

/// <summary>
/// Brings touches to the interface. Off, no press reaches anything, and those that are held end without a click.
/// Of two, the one that was switched on first acts.
/// </summary>
public sealed class Pointers : Component
{
    internal static void Step() { }
}
