namespace Content;

/// <summary>A hand weapon. The right hand holds it at its origin and it points along +z. All are far too thick, as toys are.</summary>
public sealed record Weapon(Carry Carry, Action<MeshBuilder> Build)
{
    /// <summary>Weapons are drawn a little larger than their holder.</summary>
    public const float Size = 1.18f;

    /// <summary>Where shots leave it.</summary>
    public Vector3 Muzzle { get; init; }
}
