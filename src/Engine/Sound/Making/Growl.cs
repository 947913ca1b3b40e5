namespace Engine;

/// <summary>The voice of a beast: folds that clap unevenly, and a throat that answers each of them. Even ones would be an engine.</summary>
public sealed class Growl : SoundLayer
{
    /// <summary>Claps a second.</summary>
    public Glide Pitch { get; init; } = 100;

    /// <summary>Hertz at which the open throat answers: the larger the beast, the lower.</summary>
    public double Throat { get; init; } = 400;

    /// <summary>The share by which a clap comes early or late.</summary>
    public double Uneven { get; init; } = 0.2;

    internal override void AddTo(Rendering rendering)
    {
        var grains = rendering.Grains;
        var seconds = Attack + Hold + Decay;
        for (var at = 0d; at < seconds; at += (1 + Uneven * grains.Next()) / (Pitch.At(at) * rendering.Pitch))
        {
            var strength = Math.Clamp(Math.Min(at / Attack, (seconds - at) / Decay), 0.03, 1);
            var opening = 0.75 + 0.25 * Math.Sin(Math.PI * Math.Min(1, 1.5 * at / seconds));
            var hertz = Throat * opening * (1 + 0.06 * grains.Next());
            var clap = rendering.Within(At + at, Level + Decibels.FromGain(strength) - grains.Between(0, 5), Pan);
            new Tone { Pitch = hertz, Decay = 0.04 }.AddTo(clap);
            new Tone { Pitch = hertz * 2.85, Decay = 0.025, Level = -6 }.AddTo(clap);
            new Hiss { LowPass = 1500, HighPass = 300, Decay = 0.006, Level = -10 }.AddTo(clap);
        }
    }
}
