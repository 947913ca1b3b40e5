namespace Engine;

/// <summary>
/// Something that can be heard: a <see cref="SoundEffect"/> or a <see cref="Tune"/>. Code makes it, in the background, when it is first wanted.
/// Played here it goes its own way; whoever wants to stop or change it uses a <see cref="Speaker"/>.
/// </summary>
public abstract class Sound(string name) : IAsset
{
    public string Name => name;

    /// <summary>How it behaves among others.</summary>
    public Manners Manners { get; init; } = Manners.Usual;

    /// <summary>Length of one round. Known without making the sound.</summary>
    public abstract float Seconds { get; }

    /// <summary>Once, from everywhere. Pitch 2 is an octave higher and twice as fast.</summary>
    public void Play(float volume = 1, float pitch = 1) => Mixer.Start(this, volume, pitch);

    /// <summary>Once, from a place in the world: softer with distance, and from its side.</summary>
    public void PlayAt(Vector3 place, float volume = 1, float pitch = 1)
    {
        if (!App.IsHeard)
            return;
        var (nearness, pan) = Ears.Hear(place);
        Mixer.Start(this, volume * nearness, pitch, pan);
    }

    /// <summary>Asks for the sound to be made, unless it is there or on its way. Waits for nothing.</summary>
    internal abstract void Want();

    /// <summary>The sound itself, or null while it is still being made. For the thread that mixes: allocates nothing.</summary>
    internal abstract ISamples? Take();
}
