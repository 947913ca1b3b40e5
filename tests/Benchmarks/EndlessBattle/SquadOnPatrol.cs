namespace Benchmarks;

/// <summary>Lands the squad and pushes the joystick, up and down the road.</summary>
internal sealed class SquadOnPatrol : Component, IFrameStep
{
    private const int Finger = 9;
    private const float SecondsOneWay = 2, Push = 150;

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
        Touches.Move(Finger, rest + new Vector2(0, (int)(time / SecondsOneWay) % 2 == 0 ? Push : -Push));
    }
}
