namespace Game;

/// <summary>What <see cref="SoundManger"/> plays for a kind of sound.</summary>
public sealed class SoundInfo
{
    public GameSoundType soundType;
    public Sound? audioClip;
    public bool isSecondChenal;

    /// <summary>Seconds before the start.</summary>
    public float delay;
    public bool isLoop;
    public float volume = 1;
    public bool isRandomVolume;

    /// <summary>Widths of the ranges around volume and pitch.</summary>
    public float volumeRandomAmplitude, pitchRandomAmplitude;
    public float pitch = 1;
    public bool isRandomPitch;

    internal float DrawVolume() => Draw(volume, isRandomVolume, volumeRandomAmplitude);

    internal float DrawPitch() => Draw(pitch, isRandomPitch, pitchRandomAmplitude);

    private static float Draw(float middle, bool isRandom, float width) => isRandom ? Dice.Looks.Between(middle - width / 2, middle + width / 2) : middle;
}
