namespace Content;

/// <summary>Tells in levels with gates that their flags can be captured, and at last that the enemy's base is open.</summary>
public sealed class GatesTutorialUiController : Component
{
    public required Label hintText;
    public required BaseAnimation backAnimation;

    /// <summary>Seconds for which the last text stays.</summary>
    public float delayToHideDestroyBaseText = 3;

    /// <summary>Otherwise only under the second balance.</summary>
    public bool isAlwaysNeeded;

    protected override void Wake()
    {
        if (!isAlwaysNeeded && !AbTestController.IsNewLevelsSettings)
        {
            Node.IsOn = false;
            return;
        }
        WaveGatesController.OnGateOpened += WaveGatesController_OnGateOpened;
        WaveGatesController.OnFlagCaptureEnabled += WaveGatesController_OnFlagCaptureEnabled;
    }

    protected override void Destroyed()
    {
        WaveGatesController.OnGateOpened -= WaveGatesController_OnGateOpened;
        WaveGatesController.OnFlagCaptureEnabled -= WaveGatesController_OnFlagCaptureEnabled;
    }

    private void WaveGatesController_OnFlagCaptureEnabled() => Show(LocalizedTexts.GetCaptureFlagText());

    private void WaveGatesController_OnGateOpened(bool isLast) =>
        backAnimation.Hide(callback: isLast && LevelManager.Instance.CurrentLevel?.enemyBase is not null ? TellLastGoal : null);

    private void TellLastGoal()
    {
        Show(LocalizedTexts.GetKillEnemyBaseText());
        Tweens.Delay(delayToHideDestroyBaseText, this, static panel => panel.backAnimation.Hide()).LinkTo(Node);
    }

    private void Show(string text)
    {
        hintText.Text = text;
        backAnimation.Show();
    }
}
