namespace Game;

/// <summary>The doors open, and the soldiers get in one after the other.</summary>
public sealed class CarVehicleActivator : WithSoldierVehicleActivator
{
    /// <summary>The way into the car.</summary>
    public List<Node> transformsToSit = [];

    /// <summary>Seconds between two soldiers, and from a soldier's first step until he is inside.</summary>
    public float soldierDelayToSit, soldierDelayToHide;

    /// <summary>Of closed doors. They open about their own z.</summary>
    public Vector3 doorStartRotation;
    public List<Node> leftDoors = [], rightDoors = [];
    public float openDoorAngle, openDoorTime;

    protected override void StartSitAnimation(Action callback)
    {
        foreach (var door in rightDoors)
            Turn(door, door.LocalAngles with { Z = openDoorAngle });
        foreach (var door in leftDoors)
            Turn(door, door.LocalAngles with { Z = -openDoorAngle });
        var path = transformsToSit.ConvertAll(static point => point.Position);
        var boarding = Tweens.Sequence().SetId(this);
        foreach (var soldier in PlayerController.Instance.AliveFriendlyCharacters.OfType<FollowerPlayer>())
        {
            soldier.Collider?.IsOn = false;
            boarding.Interval(soldierDelayToSit).Call(() => GetIn(soldier, path));
        }
        boarding.Interval(soldierDelayToSit).OnDone(() =>
        {
            callback();
            foreach (var door in rightDoors.Concat(leftDoors))
                Turn(door, doorStartRotation);
        });
    }

    private void GetIn(FollowerPlayer soldier, List<Vector3> path)
    {
        soldier.SetFollowerPath(path, static soldier => soldier.SetFollowerActive(false));
        Tweens.Delay(soldierDelayToHide, soldier, static soldier => soldier.Node.IsOn = false).SetClock(TweenClock.Real).LinkTo(soldier.Node);
    }

    private void Turn(Node door, Vector3 angles) => door.TurnLocallyTo(angles, openDoorTime).LinkTo(door);
}
