namespace Game;

/// <summary>Soldiers come up in the vehicle.</summary>
public class WithSoldierVehicleActivator : VehicleActivator
{
    /// <summary>It is turned by <see cref="gunParent"/> from the moment that somebody is there to hold it.</summary>
    public Node? gunTransform, gunParent;
    public bool shouldDisableGunOnStart = true;

    public List<Node> vehicleSoldiers = [];

    /// <summary>Metres and seconds in which they rise.</summary>
    public float showSoldierAmplitude, showSoldierTime;

    private readonly List<(Vector3 Position, Vector3 Angles)> seats = [];
    private Vector3 startGunLocalPosition;

    public override void SpawnUnit(Action? callback)
    {
        base.SpawnUnit(callback);
        for (var i = 0; i < vehicleSoldiers.Count; i++)
        {
            vehicleSoldiers[i].LocalPosition = seats[i].Position - Vector3.UnitY * showSoldierAmplitude;
            vehicleSoldiers[i].LocalAngles = seats[i].Angles;
            vehicleSoldiers[i].IsOn = false;
        }
        PutGunAway();
        gunTransform?.LocalPosition = startGunLocalPosition;
    }

    protected override void Wake()
    {
        base.Wake();
        foreach (var soldier in vehicleSoldiers)
        {
            seats.Add((soldier.LocalPosition, soldier.LocalAngles));
            soldier.IsOn = false;
        }
        startGunLocalPosition = gunTransform?.LocalPosition ?? Vector3.Zero;
        PutGunAway();
    }

    protected override void GetInVehicle(PointToFollow pointToFollow)
    {
        base.GetInVehicle(pointToFollow);
        gunTransform?.IsOn = true;
        for (var i = 0; i < vehicleSoldiers.Count; i++)
        {
            vehicleSoldiers[i].IsOn = true;
            vehicleSoldiers[i].MoveLocallyTo(seats[i].Position, showSoldierTime).SetEase(Ease.OutBack).LinkTo(vehicleSoldiers[i]);
        }
    }

    /// <summary>They stand beside it now.</summary>
    protected override void GetOutOfVehicle()
    {
        base.GetOutOfVehicle();
        for (var i = vehicleUnit.ThrowsDriver ? 1 : 0; i < vehicleSoldiers.Count; i++)
            vehicleSoldiers[i].IsOn = false;
    }

    private void PutGunAway()
    {
        gunTransform?.IsOn = !shouldDisableGunOnStart;
        if (shouldDisableGunOnStart && gunParent is not null)
            gunTransform?.SetParent(gunParent);
    }
}
