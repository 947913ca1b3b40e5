namespace Engine;

/// <summary>Tweens that move, turn and scale nodes. They go on while the node is off, and end with it when it is destroyed.</summary>
public static class NodeTweens
{
    /// <summary>In the world.</summary>
    public static Tween MoveTo(this Node node, Vector3 target, float seconds) =>
        Tweens.To(node, static node => node.Position, static (node, value) => node.Position = value, target, seconds);

    public static Tween MoveLocallyTo(this Node node, Vector3 target, float seconds) =>
        Tweens.To(node, static node => node.LocalPosition, static (node, value) => node.LocalPosition = value, target, seconds);

    /// <summary>Sideways in the world; the other two axes are free for others.</summary>
    public static Tween MoveXTo(this Node node, float x, float seconds) =>
        Tweens.To(node, static node => node.Position.X, static (node, value) => node.Position = node.Position with { X = value }, x, seconds);

    /// <summary>Up and down in the world.</summary>
    public static Tween MoveYTo(this Node node, float y, float seconds) =>
        Tweens.To(node, static node => node.Position.Y, static (node, value) => node.Position = node.Position with { Y = value }, y, seconds);

    /// <summary>Forwards in the world.</summary>
    public static Tween MoveZTo(this Node node, float z, float seconds) =>
        Tweens.To(node, static node => node.Position.Z, static (node, value) => node.Position = node.Position with { Z = value }, z, seconds);

    public static Tween MoveLocalYTo(this Node node, float y, float seconds) =>
        Tweens.To(node, static node => node.LocalPosition.Y, static (node, value) => node.LocalPosition = node.LocalPosition with { Y = value }, y, seconds);

    /// <summary>The short way, in the world.</summary>
    public static Tween TurnTo(this Node node, Quaternion target, float seconds) =>
        Tweens.To(node, static node => node.Rotation, static (node, value) => node.Rotation = value, target, seconds);

    /// <summary>Until it faces a point of the world.</summary>
    public static Tween TurnTowards(this Node node, Vector3 point, float seconds) =>
        node.TurnTo(Turning.Towards(point - node.Position), seconds);

    /// <summary>The short way, within the parent; degrees.</summary>
    public static Tween TurnLocallyTo(this Node node, Vector3 angles, float seconds) =>
        Tweens.To(node, static node => node.LocalRotation, static (node, value) => node.LocalRotation = value, Turning.FromAngles(angles), seconds);

    /// <summary>From one rotation within the parent to the next, always the short way; each takes the same part of the time.</summary>
    public static Sequence TurnLocallyThrough(this Node node, IReadOnlyList<Vector3> angles, float seconds)
    {
        var sequence = Tweens.Sequence();
        for (var i = 0; i < angles.Count; i++)
            sequence.Append(node.TurnLocallyTo(angles[i], seconds / angles.Count));
        return sequence;
    }

    public static Tween ScaleTo(this Node node, Vector3 scale, float seconds) =>
        Tweens.To(node, static node => node.LocalScale, static (node, value) => node.LocalScale = value, scale, seconds);

    public static Tween ScaleTo(this Node node, float scale, float seconds) => node.ScaleTo(new Vector3(scale), seconds);

    /// <summary>
    /// Sways by up to so many degrees, less and less, and ends as it began. Vibrato: swings a second; randomness: 0 to 180, how much they differ.
    /// </summary>
    public static Tween ShakeRotation(this Node node, float seconds, float degrees, int vibrato = 10, float randomness = 90) =>
        Tweens.Start(ShakeCore.Take(node, degrees, Math.Max(2, (int)(vibrato * seconds)), randomness), seconds);

    /// <summary>At constant speed along the whole path. Called at each of its points, from 0 at the beginning.</summary>
    public static Tween Follow(this Node node, Path path, float seconds, bool faces = false, Action<int>? atPoint = null) =>
        Tweens.Start(PathCore.Take(node, path, isLocal: false, faces, atPoint), seconds);

    /// <summary>As <see cref="Follow"/>, with the path's points in the parent's space.</summary>
    public static Tween FollowLocally(this Node node, Path path, float seconds, bool faces = false, Action<int>? atPoint = null) =>
        Tweens.Start(PathCore.Take(node, path, isLocal: true, faces, atPoint), seconds);
}
