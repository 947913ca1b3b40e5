namespace Content;

public static partial class Enemies
{
    private const int Seats = 6;

    /// <summary>Six riflemen cross the water in it. It needs a place to land, and a way from there.</summary>
    public static readonly Template<LandingBoatUnit> LandingBoat = new("Enemies/LandingBoat", static () =>
    {
        var figure = TransportFigures.LandingBoat;
        var ramp = new Node("Ramp") { Components = { new Joint { Bone = TransportFigures.More, Mode = JointMode.TurnsBone } } };
        var boat = new LandingBoatUnit
        {
            isDamagable = false, healthSettings = OnceOnly(), additionalDestroyDelay = 4,
            swimBoatAnimation = new TweenAnimationInfo(6, 0) { ease = Ease.OutQuad }, openDoorAnimation = new TweenAnimationInfo(1, 0) { ease = Ease.OutBack },
            doorTransform = ramp, openDoorAngle = 80,
        };
        boat.healthSettings.shouldDisableObject = true;
        var node = new Node
        {
            Components =
            {
                boat, new ModelView { Model = figure.Model }, new Animator { Figure = figure },
                new Speaker { Sound = MachineSounds.Boat, Loops = true, InWorld = 1, StartsByItself = true },
            },
            Children = { ramp },
        };
        AddCrew(boat, node);
        return node;
    });

    private static void AddCrew(LandingBoatUnit boat, Node node)
    {
        for (var i = 0; i < Seats; i++)
        {
            var seat = new Node("Seat") { LocalPosition = new Vector3(i % 2 - 0.5f, 0.55f, 1.7f - i / 2 * 0.8f) };
            node.Children.Add(seat);
            boat.enemySettings[seat] = new LandingEnemySettings(Foes.Riflemen.Template, i % 2 * 1.2f - 0.6f);
        }
    }
}
