namespace Content;

/// <summary>Once it has been read, the lesson of the first wave grows small: it would hide who comes down the road.</summary>
internal sealed class Receding : Component
{
    private const float SecondsToRead = 3, Small = 0.55f;

    protected override void Wake() => FirstLevelTutorialController.OnStateStarted += Make;

    protected override void Destroyed() => FirstLevelTutorialController.OnStateStarted -= Make;

    private void Make(BaseState lesson)
    {
        Tweens.Kill(this);
        Node.LocalScale = Vector3.One;
        if (lesson is DefendFirstWaveState)
            Node.ScaleTo(new Vector3(Small), 0.4f).SetEase(Ease.InOutCubic).SetDelay(SecondsToRead).SetId(this);
    }
}
