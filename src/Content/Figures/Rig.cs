namespace Content;

/// <summary>Bones of machines. Whatever the game aims or steers, it turns by joints; wheels roll by themselves.</summary>
internal static class Rig
{
    /// <summary>Each bone hangs on the first one.</summary>
    public static Skeleton Of(params ReadOnlySpan<Vector3> pivots)
    {
        var bones = new Bone[pivots.Length + 1];
        bones[0] = new Bone(-1, Vector3.Zero);
        for (var i = 0; i < pivots.Length; i++)
            bones[i + 1] = new Bone(0, pivots[i]);
        return new Skeleton { Bones = bones };
    }

    /// <summary>Wheels of one radius that turn with the ground, under a body that shakes a little.</summary>
    public static Clip Roll(float radius, params int[] wheels) => new("Roll", 1, (float phase, ref Pose pose) =>
    {
        foreach (var wheel in wheels)
            pose[wheel].Turn = Turning.FromAngles(new Vector3(360 * phase, 0, 0));
    }) { Loops = true, Stride = MathF.Tau * radius };

    /// <summary>Turns bones round an axis, each so many times a second.</summary>
    public static Clip Spin(float timesASecond, Vector3 axis, params int[] bones) => new("Spin", 1 / timesASecond, (float phase, ref Pose pose) =>
    {
        foreach (var bone in bones)
            pose[bone].Turn = Quaternion.CreateFromAxisAngle(axis, phase * MathF.Tau);
    }) { Loops = true };

    public static Moves Always(Clip clip, float lean = 0) => new() { Body = [new Move(clip)], Lean = lean };
}
