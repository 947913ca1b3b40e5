namespace Engine;

/// <summary>A note ready to be played: when, from which tension on, how loud on each side.</summary>
internal readonly record struct Cue(int Start, int Tension, float Left, float Right, Recording Recording);
