namespace Content;

/// <summary>Says in a few words what the running lesson of the first level asks for. It makes way for the first wave's banner.</summary>
public sealed class LevelTutorialUiController : Component, ITranslated
{
    public required Label hintText;
    public required BaseAnimation showHideTextAnimation;

    private BaseState? lesson;
    private bool isBannerShown;

    void ITranslated.Translate() => hintText.Text = lesson?.TutorialText ?? "";

    protected override void Wake()
    {
        if (SaveManager.IsGameTutorialCompleted)
        {
            Node.IsOn = false;
            return;
        }
        FirstLevelTutorialController.OnStateStarted += FirstLevelTutorialController_OnStateStarted;
        FirstLevelTutorialController.OnStateCompleted += FirstLevelTutorialController_OnStateCompleted;
        WaveStateAnnouncer.OnAnnouncerStartShow += WaveStateAnnouncer_OnAnnouncerStartShow;
        WaveStateAnnouncer.OnAnnouncerHided += WaveStateAnnouncer_OnAnnouncerHided;
    }

    protected override void Destroyed()
    {
        FirstLevelTutorialController.OnStateStarted -= FirstLevelTutorialController_OnStateStarted;
        FirstLevelTutorialController.OnStateCompleted -= FirstLevelTutorialController_OnStateCompleted;
        ForgetBanner();
    }

    private void FirstLevelTutorialController_OnStateStarted(BaseState state)
    {
        lesson = state;
        hintText.Text = state.TutorialText;
        if (!isBannerShown)
            showHideTextAnimation.Show();
    }

    private void FirstLevelTutorialController_OnStateCompleted()
    {
        lesson = null;
        showHideTextAnimation.Hide();
    }

    private void WaveStateAnnouncer_OnAnnouncerStartShow()
    {
        isBannerShown = true;
        showHideTextAnimation.Hide();
    }

    private void WaveStateAnnouncer_OnAnnouncerHided()
    {
        isBannerShown = false;
        ForgetBanner();
        if (lesson is not null)
            showHideTextAnimation.Show();
    }

    private void ForgetBanner()
    {
        WaveStateAnnouncer.OnAnnouncerStartShow -= WaveStateAnnouncer_OnAnnouncerStartShow;
        WaveStateAnnouncer.OnAnnouncerHided -= WaveStateAnnouncer_OnAnnouncerHided;
    }
}
