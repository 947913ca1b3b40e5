namespace Content;

/// <summary>Bones and build of everybody on two legs: soldiers, robots, the colossus. Right is +x.</summary>
public static class Human
{
    public const int Hips = 0, Torso = 1, Head = 2, Held = 3, UpperArmR = 4, ForearmR = 5, UpperArmL = 6, ForearmL = 7,
        ThighR = 8, ShinR = 9, FootR = 10, ThighL = 11, ShinL = 12, FootL = 13, Bones = 14;

    public static readonly Vector3 Waist = new(0, 0.56f, 0), Neck = new(0, 1.02f, 0),
        Shoulder = new(0.335f, 0.90f, 0), Elbow = new(0.335f, 0.68f, 0), Wrist = new(0.335f, 0.45f, 0),
        Hip = new(0.145f, 0.48f, 0), Knee = new(0.145f, 0.28f, 0), Ankle = new(0.145f, 0.09f, 0);

    /// <summary>The grips are where the hands hold the weapon, whose own origin mostly lies in the right one.</summary>
    public static Skeleton Skeleton(float size, Vector3 rightGrip, Vector3 leftGrip, params Bone[] more) => new()
    {
        Size = size,
        UpperBones = 1u << Torso | 1u << Head | 1u << Held | 1u << ForearmR | 1u << ForearmL,
        Bones =
        [
            new Bone(-1, new Vector3(0, 0.50f, 0)), new Bone(Hips, Waist) { IsLevel = true }, new Bone(Torso, Neck), new Bone(Torso, Vector3.Zero),
            new Bone(Torso, Shoulder), new Bone(UpperArmR, Elbow), new Bone(Torso, Left(Shoulder)), new Bone(UpperArmL, Left(Elbow)),
            new Bone(Hips, Hip), new Bone(ThighR, Knee), new Bone(ShinR, Ankle), new Bone(Hips, Left(Hip)), new Bone(ThighL, Left(Knee)),
            new Bone(ShinL, Left(Ankle)),
            .. more,
        ],
        Limbs =
        [
            Arm(UpperArmR, Wrist, new Vector3(0.8f, -0.7f, -0.3f), rightGrip), Arm(UpperArmL, Left(Wrist), new Vector3(-0.8f, -0.7f, -0.3f), leftGrip),
            Leg(ThighR, Ankle), Leg(ThighL, Left(Ankle)),
        ],
    };

    /// <summary>The same place on the other side.</summary>
    public static Vector3 Left(Vector3 right) => right with { X = -right.X };

    private static Limb Arm(int upper, Vector3 wrist, Vector3 elbow, Vector3 grip) =>
        new(upper, upper + 1) { End = wrist, Pole = elbow, Give = 0.10f, Home = Torso, Holds = Held, Grip = grip };

    private static Limb Leg(int thigh, Vector3 ankle) => new(thigh, thigh + 1, thigh + 2) { End = ankle, Pole = new Vector3(ankle.X * 0.5f, 0, 1) };
}
