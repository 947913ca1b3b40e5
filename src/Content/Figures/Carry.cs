namespace Content;

/// <summary>
/// The way in which a kind of weapon is carried: at ease, running and aiming. When aiming, the chest turns until the barrel points straight ahead.
/// </summary>
public sealed record Carry(Hold Ease, Hold Run, Hold Aim)
{
    public Vector3 RightGrip { get; init; }
    public Vector3 LeftGrip { get; init; }

    /// <summary>Degrees by which running swings it from side to side.</summary>
    public float Swing { get; init; }

    /// <summary>The left arm swings free.</summary>
    public bool IsOneHanded { get; init; }

    /// <summary>It leaves the hand, which then takes the next one.</summary>
    public bool IsThrown { get; init; }

    /// <summary>Metres that a shot throws the weapon back.</summary>
    public float Kick { get; init; } = 0.08f;

    /// <summary>Seconds from one rest to the next: quick weapons shake, heavy ones heave.</summary>
    public float KickSeconds { get; init; } = 0.35f;

    public static readonly Carry Rifle = new(
        new Hold(new Vector3(0.17f, 0.71f, 0.27f), -58, 20), new Hold(new Vector3(0.17f, 0.73f, 0.27f), -66, -14),
        new Hold(new Vector3(0.17f, 0.90f, 0.24f), -44))
    {
        LeftGrip = new Vector3(-0.02f, 0, 0.24f),
    };

    /// <summary>Hangs at the hip: rotary guns, flame throwers.</summary>
    public static readonly Carry Heavy = new(
        new Hold(new Vector3(0.28f, 0.58f, 0.16f), -34, 14), new Hold(new Vector3(0.28f, 0.60f, 0.17f), -42, 4),
        new Hold(new Vector3(0.27f, 0.62f, 0.16f), -30))
    {
        LeftGrip = new Vector3(-0.10f, 0.15f, 0.16f), Kick = 0.04f, KickSeconds = 0.12f,
    };

    /// <summary>On the shoulder.</summary>
    public static readonly Carry Tube = new(
        new Hold(new Vector3(0.29f, 0.98f, 0.14f), -26, -16), new Hold(new Vector3(0.29f, 0.98f, 0.15f), -26, -12),
        new Hold(new Vector3(0.27f, 1.00f, 0.15f), -32))
    {
        LeftGrip = new Vector3(-0.12f, -0.02f, 0.16f), Kick = 0.16f, KickSeconds = 0.6f,
    };

    public static readonly Carry Pistol = new(
        new Hold(new Vector3(0.36f, 0.56f, 0.20f), 0, 24), new Hold(new Vector3(0.36f, 0.72f, 0.26f), 0, -29), new Hold(new Vector3(0.20f, 0.92f, 0.38f), -18))
    {
        IsOneHanded = true, Kick = 0.06f,
    };

    /// <summary>One thing after the other, out of a pouch at the back.</summary>
    public static readonly Carry Throw = new(
        new Hold(new Vector3(0.40f, 0.52f, 0.16f), 0, 10), new Hold(new Vector3(0.40f, 0.70f, 0.22f), 0, -10),
        new Hold(new Vector3(0.48f, 1.14f, -0.10f), -20, -40))
    {
        IsOneHanded = true, IsThrown = true, KickSeconds = 0.8f,
    };

    /// <summary>Guns for hands: both arms point at the foe.</summary>
    public static readonly Carry Arms = new(
        new Hold(new Vector3(0, 0.50f, 0.14f)), new Hold(new Vector3(0, 0.60f, 0.14f)), new Hold(new Vector3(0, 0.95f, 0.62f)))
    {
        RightGrip = new Vector3(0.36f, 0, 0), LeftGrip = new Vector3(-0.36f, 0, 0), Swing = 32, Kick = 0.12f,
    };

    /// <summary>Both hands on the handles of a gun that stands before him.</summary>
    public static readonly Carry Handles = new(
        new Hold(new Vector3(0, 0.58f, 0.28f)), new Hold(new Vector3(0, 0.58f, 0.28f)), new Hold(new Vector3(0, 0.58f, 0.28f)))
    {
        RightGrip = new Vector3(0.12f, 0, 0), LeftGrip = new Vector3(-0.12f, 0, 0), Kick = 0.03f, KickSeconds = 0.12f,
    };

    /// <summary>With both hands above the head.</summary>
    public static readonly Carry Overhead = new(
        new Hold(new Vector3(0, 1.72f, 0.02f)), new Hold(new Vector3(0, 1.70f, 0.08f), 0, 7), new Hold(new Vector3(0, 1.62f, 0.20f), 0, 20))
    {
        RightGrip = new Vector3(0.30f, -0.18f, 0), LeftGrip = new Vector3(-0.30f, -0.18f, 0), Kick = 0,
    };
}
