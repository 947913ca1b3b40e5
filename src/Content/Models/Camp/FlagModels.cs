using static Content.Paints;

namespace Content;

/// <summary>A flag that can come down and go up in other colours.</summary>
public static class FlagModels
{
    /// <summary>Metres from the ground to the middle of the cloth.</summary>
    public const float Top = 3.3f;

    public static readonly Model
        Pole = new("Camp/FlagPole", static m => m.Use(Concrete).Drum(default, 0.42f, 0.22f, 0.34f, 10, 0.04f)
            .Use(Steel).Rod(new(0, 0.1f, 0), new(0, 3.9f, 0), 0.07f, 0.05f).Use(Gold).Ball(new(0, 3.95f, 0), 0.13f, 2).Shade()),
        Cloth = new("Camp/Flag", static m => m.Part(0).Use(Red)
            .Cloth(12, 4, static (u, v) => new(0.06f + u * 1.7f, 0.5f - v - 0.1f * u, 0.14f * u * MathF.Sin(u * 7))).Shade(onGround: false)) { Parts = 1 };
}
