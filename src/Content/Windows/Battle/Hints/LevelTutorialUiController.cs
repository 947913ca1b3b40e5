namespace Content;

/// <summary>
/// Says in a few words what the running lesson of the first level asks for. What it says of the first wave goes with that wave's banner:
/// then the enemy is in sight.
/// </summary>
public sealed class LevelTutorialUiController : HintPanel, ITranslated
{
    private BaseState? lesson;

    void ITranslated.Translate() => Text = lesson?.TutorialText ?? "";

    protected override void Wake()
    {
        if (SaveManager.IsGameTutorialCompleted)
        {
            Node.IsOn = false;
            return;
        }
        FirstLevelTutorialController.OnStateStarted += FirstLevelTutorialController_OnStateStarted;
        FirstLevelTutorialController.OnStateCompleted += FirstLevelTutorialController_OnStateCompleted;
        WaveStateAnnouncer.OnAnnouncerHided += WaveStateAnnouncer_OnAnnouncerHided;
    }

    protected override void Destroyed()
    {
        FirstLevelTutorialController.OnStateStarted -= FirstLevelTutorialController_OnStateStarted;
        FirstLevelTutorialController.OnStateCompleted -= FirstLevelTutorialController_OnStateCompleted;
        WaveStateAnnouncer.OnAnnouncerHided -= WaveStateAnnouncer_OnAnnouncerHided;
    }

    private void FirstLevelTutorialController_OnStateStarted(BaseState state)
    {
        lesson = state;
        Show(state.TutorialText);
    }

    private void FirstLevelTutorialController_OnStateCompleted()
    {
        lesson = null;
        Pop.Hide();
    }

    private void WaveStateAnnouncer_OnAnnouncerHided()
    {
        if (lesson is DefendFirstWaveState)
            Pop.Hide();
    }
}
