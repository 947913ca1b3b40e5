namespace Content;

/// <summary>Little helpers that fly by themselves.</summary>
public static class Gatherers
{
    private const float Height = 1.7f;

    /// <summary>Brings in what lies far from the squad, and a little more of it.</summary>
    public static readonly Template<GatheringDrone> Drone = new("Help/GatheringDrone", static () =>
    {
        var view = new ModelView { Model = AircraftFigures.Drone.Model };
        var data = new UnitDataBehaviour { mainMesh = view, notificationsTransform = new Node("Notifications") { LocalPosition = new Vector3(0, 0.9f, 0) } };
        var body = new Body { IsKinematic = true, IsBlended = true };
        return new Node
        {
            Layer = Layer.Squad,
            Components =
            {
                body, new CapsuleCollider(0.4f, Height),
                new GatheringDrone
                {
                    unitDataBehaviour = data, rigidbody = body, speed = 5, rotationSpeed = 6, resourcesAmountMultiplayer = 1.25f,
                    propeller = new DronePropeller([]), propellerRotationSpeed = 1440,
                },
            },
            Children =
            {
                new Node("Body")
                {
                    LocalPosition = new Vector3(0, Height, 0),
                    Components =
                    {
                        view, new Animator { Figure = AircraftFigures.Drone }, data, Endless.Bob(0.08f, 2),
                        new Speaker { Sound = MachineSounds.Drone, Loops = true, InWorld = 1, StartsByItself = true },
                    },
                    Children = { data.notificationsTransform },
                },
            },
        };
    });
}
