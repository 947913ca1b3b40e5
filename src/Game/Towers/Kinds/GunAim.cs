namespace Game;

/// <summary>How a gun was turned and pitched, so that the model which takes its place goes on from there.</summary>
internal readonly struct GunAim(Node? turned, Node pitched)
{
    private readonly Quaternion turn = turned?.LocalRotation ?? Quaternion.Identity, pitch = pitched.LocalRotation;

    /// <summary>Raises or lowers a barrel that lies along +z, until it follows a way.</summary>
    public static void Pitch(Node gun, Vector3 way) => gun.Forward = gun.Forward with { Y = way.ToDirection().Y };

    public void Restore(Node? turned, Node pitched)
    {
        turned?.LocalRotation = turn;
        pitched.LocalRotation = pitch;
    }
}
