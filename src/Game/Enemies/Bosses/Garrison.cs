namespace Game;

/// <summary>Soldiers who come out of the enemy's base, a few at a time, from the moment when nobody else is left to defend it until it falls.</summary>
public sealed class Garrison : Component, IFrameStep
{
    public required EnemyBase home;

    /// <summary>Any of them, by chance.</summary>
    public required List<ITemplate<Enemy>> soldiers;

    /// <summary>Seconds between two sorties.</summary>
    public MinMaxValue interval = new(7, 9);

    /// <summary>Of one sortie, and how many live at most.</summary>
    public int count = 2, most = 6;

    /// <summary>Where they come out, and their way from there.</summary>
    public required Node door;
    public required List<Node> way;
    public TweenAnimationInfo growAnimation = new();

    private readonly List<Enemy> living = [];
    private bool isCalled;
    private float wait;

    protected override void Wake() => WaveController.OnAllWavesCompleted += WaveController_OnAllWavesCompleted;

    protected override void Destroyed() => WaveController.OnAllWavesCompleted -= WaveController_OnAllWavesCompleted;

    void IFrameStep.FrameStep()
    {
        if (!isCalled || !home.IsAlive)
            return;
        wait -= Clock.FrameSeconds;
        if (wait > 0)
            return;
        wait = interval.RandomValue();
        living.RemoveAll(static soldier => !soldier.Exists() || !soldier.IsAlive);
        for (var i = 0; i < count && living.Count < most; i++)
            living.Add(LetOut((i - (count - 1) / 2f) * 1.1f));
    }

    private Enemy LetOut(float aside)
    {
        var soldier = Pool.Take(Dice.Game.Pick(soldiers), door.Position + door.Right * aside);
        soldier.Initialize();
        soldier.Respawn(true);
        soldier.GrowIn(growAnimation);
        soldier.SetMovementByPoints(way, aside, false);
        return soldier;
    }

    private void WaveController_OnAllWavesCompleted() => isCalled = true;
}
