namespace Content;

/// <summary>Sends the bandit to the squad as soon as it comes near. He says what he has to say, and only then it is a fight.</summary>
internal sealed class Parley(EnemyBandit bandit, TriggerCollisionChecker alarm) : Component
{
    /// <summary>Seconds for which he talks, and metres that he keeps from them.</summary>
    private const float Word = 1.8f, Apart = 2.6f;

    private readonly Node meeting = new("Meeting");
    private bool hasBegun;

    protected override void Start()
    {
        Node.Children.Add(meeting);
        alarm.OnEnter += Alarm_OnEnter;
    }

    private void Alarm_OnEnter(Collider other)
    {
        if (hasBegun || !bandit.IsAlive || other.Get<PointToFollow>() is not { } squad)
            return;
        hasBegun = true;
        var way = bandit.Node.Position - squad.Node.Position;
        meeting.Position = squad.Node.Position + way.ToDirection() * MathF.Min(Apart, way.Length());
        bandit.Initialize(meeting, canShowBubble: true, static bandit =>
        {
            bandit.ClearEvent();
            bandit.SetBanditAnimation(isMain: true);
            Tweens.Delay(Word, bandit, static bandit => bandit.ActivateFight()).LinkTo(bandit.Node);
        });
    }
}
