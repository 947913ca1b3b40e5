namespace Engine;

/// <summary>Without a window a system has no steps and no particles: it only knows until when it would play.</summary>
public sealed partial class Particles
{
    private double playsUntil;

    private double Now => Recipe.UsesRealTime ? Clock.RealSeconds : Clock.Seconds;

    private void BeginUnseen()
    {
        var emission = Recipe.Delay + (IsOneBurst ? 0 : Recipe.Round);
        playsUntil = Loops ? double.PositiveInfinity : Now + (emission + Recipe.Life.High) / TimeSpeed;
    }

    private void EmitUnseen() => playsUntil = Math.Max(playsUntil, Now + Recipe.Life.High / TimeSpeed);

    private void StopUnseen() => playsUntil = Math.Min(playsUntil, Now + Recipe.Life.High / TimeSpeed);
}
