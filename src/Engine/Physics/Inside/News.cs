namespace Engine;

/// <summary>In the order in which they are told.</summary>
internal enum NewsKind
{
    /// <summary>Two solid colliders have met.</summary>
    Struck,
    /// <summary>Two solid colliders no longer touch.</summary>
    Parted,
    /// <summary>A collider is no longer inside a trigger.</summary>
    Left,
    /// <summary>A collider is now inside a trigger.</summary>
    Entered,
}

/// <summary>
/// What a step has to tell of two colliders, A having the lower number.
/// Point, normal (from A to B) and speed (of B as A sees it, before the blow) are set for <see cref="NewsKind.Struck"/>.
/// </summary>
internal readonly record struct News(NewsKind Kind, int A, int B, Vector3 Point = default, Vector3 Normal = default, Vector3 Speed = default);
