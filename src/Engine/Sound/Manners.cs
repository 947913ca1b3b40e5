namespace Engine;

/// <summary>How a sound behaves among others, so that a crowd of them stays clear.</summary>
/// <param name="Voices">How many of it may be heard at once; one more silences the oldest.</param>
/// <param name="Gap">Seconds before it may start again; whoever asks earlier is not missed.</param>
/// <param name="Ducks">Decibels by which music and lesser groups step back for it.</param>
public sealed record Manners(SoundGroup Group, int Voices, double Gap, double Ducks = 0)
{
    public static readonly Manners Usual = new(SoundGroup.Interface, 4, 0.03);
    public static readonly Manners Music = new(SoundGroup.Music, 1, 0);
}
