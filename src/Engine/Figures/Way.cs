namespace Engine;

/// <summary>The way that a figure has just gone: how its legs keep to the ground, and how it leans.</summary>
internal struct Way
{
    private const float Jump = 3; // metres in one step that nobody walks
    private const float QuickSeconds = 0.06f, SlowSeconds = 0.25f, MostLean = 16;

    private bool isKnown;
    private Vector3 last, quick, slow;

    /// <summary>Metres since the last step, less than nothing when it goes backwards.</summary>
    public float Go(Node node, float seconds)
    {
        var place = node.Position;
        var step = place - last;
        step.Y = 0;
        last = place;
        var length = step.Length();
        if (!isKnown || length > Jump)
        {
            isKnown = true;
            return 0;
        }
        if (seconds > 0)
        {
            quick = Follow(quick, step / seconds, seconds / QuickSeconds);
            slow = Follow(slow, step / seconds, seconds / SlowSeconds);
        }
        return Vector3.Dot(step, node.Forward) < 0 ? -length : length;
    }

    /// <summary>The speed of just now less that of a moment ago is what it has gained; it leans that way.</summary>
    public readonly Quaternion Lean(Node node, float degrees)
    {
        var gained = quick - slow;
        var strength = gained.Length();
        if (degrees == 0 || strength < 0.05f)
            return Quaternion.Identity;
        var axis = Vector3.Cross(Vector3.UnitY, node.ToLocalDirection(gained) / strength);
        return Quaternion.CreateFromAxisAngle(axis, float.DegreesToRadians(Math.Clamp(strength * degrees, -MostLean, MostLean)));
    }

    private static Vector3 Follow(Vector3 value, Vector3 goal, float share) => value + (goal - value) * MathF.Min(1, share);
}
