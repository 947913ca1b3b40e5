namespace Gallery;

/// <summary>A helicopter waits for the squad, and takes it away as soon as it comes near. After a while the squad is brought there.</summary>
internal sealed class Departure : Component
{
    private static readonly Vector3 place = new(-3.4f, 0, 11);

    private LevelFinishHelicopter? helicopter;

    public static readonly Exhibit Exhibit =
        new("trial", "Departure", static () => [.. SquadGround.Build(4, 30), new Node("Departure") { Components = { new Departure() } }]) { BestMoment = 13 };

    protected override void Start()
    {
        helicopter = SquadHelicopter.Finish.Create(place, Turning.FromYaw(200));
        Tweens.Delay(3, this, static self => self.helicopter!.LandHelicopter(null));
        Tweens.Delay(10.5f, this, static _ => PlayerController.Instance.MainPointToFollow!.Node.Position = place);
    }
}
