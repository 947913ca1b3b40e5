namespace Game;

/// <summary>Who joined the squad on its way. They have no cards and take no place from anybody, but fight and fall like all the others.</summary>
public sealed partial class PlayerController
{
    /// <summary>Their places, one after the other: metres from the lead point.</summary>
    public List<Vector3> volunteerPlaces = [];

    private readonly List<ITemplate<FollowerPlayer>> volunteers = [];

    /// <param name="from">where he comes from; else he stands in his place at once</param>
    public void Join(ITemplate<FollowerPlayer> volunteer, Vector3? from = null)
    {
        if (volunteers.Count >= volunteerPlaces.Count)
            return;
        volunteers.Add(volunteer);
        var member = CreateVolunteer(volunteers.Count - 1, from);
        OnCharacterRespawned?.Invoke(member);
    }

    /// <summary>As good as the others are on average.</summary>
    private FollowerPlayer CreateVolunteer(int number, Vector3? from = null)
    {
        var (strength, count) = (SquadStrength.Of(playerFollowers), Math.Max(playerFollowers.Count, 1));
        var place = volunteerPlaces[number];
        var member = volunteers[number].Create(from ?? mainPointToFollow!.Position + place, Quaternion.Identity, playerSpawnTransform);
        playerFollowers.Add(member);
        member.Initialize(place, mainPointToFollow!);
        member.MaxHealthPoints = strength.Health / count;
        member.Damage = strength.DamagePerSecond / count / member.FireRate;
        UpdateAliveCharacters();
        return member;
    }
}
