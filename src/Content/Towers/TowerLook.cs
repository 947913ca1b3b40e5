namespace Content;

/// <summary>A tower's shape for one to four stars. The game turns and pitches it by joints on these bones.</summary>
/// <param name="Shape">also gets the star</param>
public sealed record TowerLook(Action<MeshBuilder, int> Shape)
{
    /// <summary>Top turns towards the foe, Cradle goes with it and pitches, Slide is thrown back by a shot.</summary>
    public const int Foot = 0, Top = 1, Cradle = 2, Slide = 3;

    /// <summary>What else moves: blades, a head, or a drone's propellers from this bone on.</summary>
    public const int Extra = 4;

    private const int Stars = 4;

    /// <summary>Where its gun pitches, above the middle of what turns.</summary>
    public Vector3 Hinge { get; init; }
    public Vector3 Muzzle { get; init; }

    /// <summary>Metres by which a shot throws the barrel back.</summary>
    public float Kick { get; init; }

    /// <summary>The pivots of what else moves.</summary>
    public Vector3[] Extras { get; init; } = [];

    /// <summary>A drone lies on its tower until it is told to take off.</summary>
    public bool Flies { get; init; }

    public Figure Make(string name)
    {
        Bone[] bones =
        [
            new Bone(-1, Vector3.Zero), new Bone(Foot, new Vector3(0, Hinge.Y, 0)), new Bone(Foot, Hinge), new Bone(Cradle, Hinge),
            .. Extras.Select(static pivot => new Bone(Foot, pivot)),
        ];
        var looks = Enumerable.Range(1, Stars).Select(star => new Model($"{name} {star}", m =>
        {
            Shape(m.On(Foot), star);
            m.Shade(fine: 0.6f);
        }) { Bones = bones.Length });
        return new Figure(name, new Skeleton { Bones = bones }, [.. looks]) { Muzzle = Muzzle, Moves = Flies ? Flying() : Kick > 0 ? Shooting() : Moves.Still };
    }

    private Moves Shooting() => new() { Body = [Shot(), .. Moves.Still.Body] };

    private Moves Flying() => new()
    {
        Body =
        [
            new Move(new Clip("TakeOff", 1.2f, static (float phase, ref Pose pose) =>
                Lift(-0.55f * (1 - Beat.Ramp(phase, 0.3f, 1)), ref pose))) { On = "TakeOff", Blend = 0 },
            Shot(),
            new Move(new Clip("Hover", 1.5f, static (float phase, ref Pose pose) => Lift(0.05f * Beat.Wave(phase), ref pose)) { Loops = true }),
        ],
    };

    /// <summary>The drone with its gun and its propellers, which the game spins.</summary>
    private static void Lift(float metres, ref Pose pose)
    {
        pose[Top].At = pose[Cradle].At = new Vector3(0, metres, 0);
        for (var i = Extra; i < Extra + 4; i++)
            pose[i].At = pose[Top].At;
    }

    private Move Shot() => new(new Clip("Fire", 0.45f, (float phase, ref Pose pose) =>
    {
        var back = Beat.Knock(phase, 0, 5) * (1 - phase);
        pose[Slide].At = new Vector3(0, 0, -Kick * back);
        pose[Top].Turn = Beat.Lean(-12 * Kick * back);
    })) { On = "Attack", Blend = 0.03f };
}
