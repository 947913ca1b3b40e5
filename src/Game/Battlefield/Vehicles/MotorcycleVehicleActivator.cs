namespace Game;

/// <summary>The riders grow onto their seats.</summary>
public sealed class MotorcycleVehicleActivator : VehicleActivator
{
    public List<Node> soldiersTransforms = [];
    public TweenAnimationInfo scaleSoldiersAnimationInfo = new();

    private List<Vector3> soldiersStartScales = [];

    public override void SpawnUnit(Action? callback)
    {
        base.SpawnUnit(callback);
        HideRiders();
    }

    protected override void Wake()
    {
        base.Wake();
        soldiersStartScales = soldiersTransforms.ConvertAll(static soldier => soldier.LocalScale);
        HideRiders();
    }

    protected override void GetInVehicle(PointToFollow pointToFollow)
    {
        base.GetInVehicle(pointToFollow);
        for (var i = 0; i < soldiersTransforms.Count; i++)
        {
            soldiersTransforms[i].LocalScale = soldiersStartScales[i] * 0.1f; // nobody without a size could be thrown off
            scaleSoldiersAnimationInfo.Setup(soldiersTransforms[i].ScaleTo(soldiersStartScales[i], scaleSoldiersAnimationInfo.Duration), Node);
        }
    }

    /// <summary>They stand beside it now, unless they are thrown off.</summary>
    protected override void GetOutOfVehicle()
    {
        base.GetOutOfVehicle();
        if (!vehicleUnit.ThrowsDriver)
            HideRiders();
    }

    private void HideRiders()
    {
        foreach (var soldier in soldiersTransforms)
            soldier.LocalScale = Vector3.Zero;
    }
}
