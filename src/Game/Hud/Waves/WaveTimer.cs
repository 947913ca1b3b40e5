using System.Globalization;

namespace Game;

/// <summary>Says how long it is to the next wave.</summary>
public sealed class WaveTimer : Component
{
    private const string TIMER_TEXT_KEY = "gamewindow_wavewillstart";

    public required Label timerText;
    public required BaseAnimation showHideAnimation;

    private bool isStartedToShow;

    public void Hide(bool isImmediately) => showHideAnimation.Hide(isImmediately, () => Node.IsOn = false);

    protected override void Wake()
    {
        WaveController.OnWaveStartSpawn += WaveController_OnWaveStartSpawn;
        WaveController.OnTimeToSpawnWaveChanged += WaveController_OnTimeToSpawnWaveChanged;
    }

    protected override void Destroyed()
    {
        WaveController.OnWaveStartSpawn -= WaveController_OnWaveStartSpawn;
        WaveController.OnTimeToSpawnWaveChanged -= WaveController_OnTimeToSpawnWaveChanged;
    }

    private void WaveController_OnTimeToSpawnWaveChanged(float lostTime, float delayToShow)
    {
        if (!isStartedToShow)
        {
            isStartedToShow = Node.IsOn = true;
            showHideAnimation.Show();
        }
        timerText.Text = string.Format(CultureInfo.InvariantCulture, PlexaController.GetLocalizedString(TIMER_TEXT_KEY), lostTime.ToInt());
    }

    private void WaveController_OnWaveStartSpawn(bool hasBoss, int waveIndex)
    {
        isStartedToShow = false;
        Hide(isImmediately: false);
    }
}
