namespace Benchmarks;

/// <summary>Lands the squad and pushes the joystick, up and down the road, in the thick of the fight.</summary>
internal sealed class SquadOnPatrol : Component, IFrameStep
{
    private const int Finger = 9;
    private const float SecondsOneWay = 2, Push = 150;

    /// <summary>
    /// Metres. The enemies are in its way more often up the road than down: it would come out behind its base, where a battle costs a tenth less.
    /// </summary>
    private const float MostAstray = 3;

    private static readonly Vector2 rest = new(540, 420);

    private float time;

    protected override void Start()
    {
        var start = new Vector3(BattleMap.Start.X, 0, BattleMap.Start.Y);
        var squad = SquadTemplate.Controller.Create();
        squad.canReceiveDamage = true;
        squad.CanPlayerReceiveDamage = false;
        squad.PreInitialize(CameraController.Instance, WeatherType.Default, Node, start);
        squad.Initialize(start, start, false, null);
        App.Post(static () => Touches.Press(Finger, rest));
    }

    void IFrameStep.FrameStep()
    {
        time += Clock.FrameSeconds;
        var astray = PlayerController.Instance.MainPointToFollow!.Position.Z - BattleMap.Start.Y;
        var isUp = MathF.Abs(astray) < MostAstray ? (int)(time / SecondsOneWay) % 2 == 0 : astray < 0;
        Touches.Move(Finger, rest + new Vector2(0, isUp ? Push : -Push));
    }
}
