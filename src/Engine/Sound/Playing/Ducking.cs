namespace Engine;

/// <summary>Lets great sounds push lesser ones back, quickly, and gives their place back slowly.</summary>
internal sealed class Ducking
{
    /// <summary>Shares of the way that are gone in one block.</summary>
    private const float Push = 0.35f, Return = 0.005f;

    /// <summary>Music steps back by all that is asked for, other groups by a part of it.</summary>
    private const float OfOthers = 0.4f;

    private readonly float[] now = new float[Enum.GetValues<SoundGroup>().Length], wanted = new float[Enum.GetValues<SoundGroup>().Length];

    public float Gain(SoundGroup group) => (float)Decibels.ToGain(-now[(int)group]);

    /// <summary>Only groups below the own one step back.</summary>
    public void Ask(SoundGroup by, float decibels)
    {
        for (var group = 0; group < (int)by; group++)
            wanted[group] = Math.Max(wanted[group], group == (int)SoundGroup.Music ? decibels : decibels * OfOthers);
    }

    /// <summary>Moves one block on.</summary>
    public void Settle()
    {
        for (var group = 0; group < now.Length; group++)
            now[group] += (wanted[group] - now[group]) * (wanted[group] > now[group] ? Push : Return);
        Array.Clear(wanted);
    }
}
