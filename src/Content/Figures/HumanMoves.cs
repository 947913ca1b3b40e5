namespace Content;

/// <summary>The tables of moves of those on two legs, and the names by which the game calls for them.</summary>
public static class HumanMoves
{
    /// <summary>Seconds of a parachute landing: three in the air, which the game takes to lower the figure, and a half on bent knees.</summary>
    private const float FlySeconds = 3, KneesSeconds = 0.5f;

    private delegate void CarriedShaping(float phase, Carry carry, ref Pose pose);

    private static readonly Condition grabbed = "IsGrabbed", running = "IsRunning", backward = "IsBackward", fighting = "IsInFight", won = "WinDance";
    private static readonly Condition inSnow = Condition.Is("WeatherType", (int)WeatherType.Winter),
        inHeat = Condition.Is("WeatherType", (int)WeatherType.Desert);

    public static Moves Of(Carry carry, Gait gait, float size) => new()
    {
        Lean = 4,
        Body =
        [
            new Move(Fall(carry)) { On = "Respawn", Blend = 0 },
            new Move(Clip("Dangle", 0.7f, carry, Landing.Dangle)) { When = [grabbed], Blend = 0.12f },
            new Move(Clip("Glide", 2, carry, Landing.Glide)) { On = "Glider", Stays = true },
            new Move(Clip("EndGlide", 0.4f, carry, Resting.Guard) with { Loops = false }) { On = "EndGlider" },
            new Move(Clip("Jump", 1.1f, carry, Cheering.Jump), Clip("Dance", 1.0f, carry, Cheering.Dance), Clip("Punch", 1.2f, carry, Cheering.Punch))
            {
                When = [won], Blend = 0.25f,
            },
            new Move(Walk("RunBackward", carry, gait, size, Running.Backward)) { When = [running, backward] },
            new Move(Walk("Run", carry, gait, size, Running.Forward)) { When = [running] },
            new Move(Clip("Guard", 2, carry, Resting.Guard)) { When = [fighting] },
            new Move(Clip("Shiver", 3, carry, Resting.Shiver)) { When = [inSnow], Blend = 0.3f },
            new Move(Clip("Sweat", 5, carry, Resting.Sweat)) { When = [inHeat], Blend = 0.3f },
            new Move(Clip("Idle", 5, carry, Resting.Idle)) { Blend = 0.3f },
        ],
        Upper =
        [
            new Move(Clip("Fire", carry.KickSeconds, carry, carry.IsThrown ? Fighting.Throw : Fighting.Fire) with { Loops = false })
            {
                On = "Attack", Blend = 0.03f,
            },
            new Move(Clip("Aim", 2, carry, Fighting.Aim)) { When = [fighting] },
        ],
    };

    /// <summary>Hands on the wheel of a car, or on the bar of a bike.</summary>
    public static readonly Moves Driving = Rig.Always(Clip("Drive", 3, Carry.Rifle, Riding.Drive)),
        Steering = Rig.Always(Clip("Steer", 3, Carry.Rifle, Riding.Steer));

    /// <summary>Sits and goes on aiming.</summary>
    public static Moves Sitting(Figure figure) => figure.Moves with { Body = [new Move(Over(figure, "Ride", 2, Riding.Sit))] };

    /// <summary>Hangs in a jetpack, legs loose and weapon ready.</summary>
    public static Moves Flying(Figure figure) => figure.Moves with
    {
        Body =
        [
            new Move(Over(figure, "FlyOn", 1.4f, static (float phase, ref Pose pose) => Landing.Hover(phase, 24, ref pose))) { When = [running] },
            new Move(Over(figure, "Hover", 1.8f, static (float phase, ref Pose pose) => Landing.Hover(phase, 4, ref pose))),
        ],
    };

    /// <summary>The same figure with its head raised in all that it does, for whoever looks down at it and would see nothing but a hat.</summary>
    public static Figure LookingUp(Figure figure, float degrees) => figure.Moving(figure.Moves.With(clip => clip with
    {
        Shape = (float phase, ref Pose pose) =>
        {
            clip.Shape(phase, ref pose);
            pose[Human.Head].Turn = Beat.Lean(-degrees) * pose[Human.Head].Turn;
        },
    }));

    /// <summary>Changes the legs under a figure's own way to aim.</summary>
    private static Clip Over(Figure figure, string name, float seconds, Shaping legs)
    {
        var aim = figure.Moves.Clips.First(static clip => clip.Name == "Aim").Shape;
        return new Clip(name, seconds, (float phase, ref Pose pose) =>
        {
            aim(phase, ref pose);
            legs(phase, ref pose);
        }) { Loops = true };
    }

    private static Clip Clip(string name, float seconds, Carry carry, CarriedShaping shape) =>
        new(name, seconds, (float phase, ref Pose pose) => shape(phase, carry, ref pose)) { Loops = true };

    private static Clip Fall(Carry carry) =>
        new("Land", FlySeconds + KneesSeconds,
            (float phase, ref Pose pose) => Landing.Parachute(phase, FlySeconds / (FlySeconds + KneesSeconds), carry, ref pose));

    private delegate void WalkShaping(float phase, Carry carry, Gait gait, ref Pose pose);

    private static Clip Walk(string name, Carry carry, Gait gait, float size, WalkShaping shape) =>
        new(name, 0.6f, (float phase, ref Pose pose) => shape(phase, carry, gait, ref pose)) { Loops = true, Stride = gait.Stride * size, Events = gait.Steps };
}
