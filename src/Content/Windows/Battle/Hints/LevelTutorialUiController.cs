namespace Content;

/// <summary>Says in a few words what the running lesson of the first level asks for. It makes way for the first wave's banner.</summary>
public sealed class LevelTutorialUiController : HintPanel, ITranslated
{
    private BaseState? lesson;
    private bool isBannerShown;

    public LevelTutorialUiController() => Board.Components.Add(new Receding());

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
        Text = state.TutorialText;
        if (!isBannerShown)
            Pop.Show();
    }

    private void FirstLevelTutorialController_OnStateCompleted()
    {
        lesson = null;
        Pop.Hide();
    }

    private void WaveStateAnnouncer_OnAnnouncerStartShow()
    {
        isBannerShown = true;
        Pop.Hide();
    }

    private void WaveStateAnnouncer_OnAnnouncerHided()
    {
        isBannerShown = false;
        ForgetBanner();
        if (lesson is not null)
            Pop.Show();
    }

    private void ForgetBanner()
    {
        WaveStateAnnouncer.OnAnnouncerStartShow -= WaveStateAnnouncer_OnAnnouncerStartShow;
        WaveStateAnnouncer.OnAnnouncerHided -= WaveStateAnnouncer_OnAnnouncerHided;
    }
}
