namespace Engine;

/// <summary>A note ready to be played: when, in which rounds, from which tension on, how loud on each side.</summary>
internal readonly record struct Cue(int Start, string Rounds, int Tension, float Left, float Right, Recording Recording)
{
    public bool IsPlayedIn(int round) => Rounds[round % Rounds.Length] == 'X';
}
