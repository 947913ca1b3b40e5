namespace Game;

/// <summary>Turns the guns of one character to his target, and back to where they were authored. Make it when they wake.</summary>
public sealed class GunMounts(List<GunBulletController> guns)
{
    private readonly List<(Vector3 Position, Quaternion Rotation)> rests = guns.ConvertAll(static gun => (gun.Node.LocalPosition, gun.Node.LocalRotation));

    /// <summary>Guns aim with their +y.</summary>
    public void AimAt(Vector3 place)
    {
        foreach (var gun in guns)
            gun.Node.Rotation = Turning.UpTowards(place - gun.Node.Position);
    }

    /// <param name="share">of the way, from 0 to 1</param>
    public void TurnBack(float share)
    {
        share = Math.Clamp(share, 0, 1);
        for (var i = 0; i < guns.Count; i++)
        {
            var gun = guns[i].Node;
            var rest = rests[i];
            if (gun.LocalRotation != rest.Rotation)
                gun.LocalRotation = Quaternion.Slerp(gun.LocalRotation, rest.Rotation, share);
            if (gun.LocalPosition != rest.Position)
                gun.LocalPosition = Vector3.Lerp(gun.LocalPosition, rest.Position, share);
        }
    }
}
