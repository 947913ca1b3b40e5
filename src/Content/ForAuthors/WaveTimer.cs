namespace Content;

/// <summary>Tells in how many seconds the next wave comes, until it is there.</summary>
public sealed class WaveTimer : BaseProgressBar
{
    private const string TIMER_TEXT_KEY = "gamewindow_wavewillstart";

    public required Label timerText;

    private bool isStartedToShow;

    public void OnTimeToSpawnWaveChanged(float lostTime, float delayToShow)
    {
        if (!isStartedToShow)
        {
            isStartedToShow = true;
            Show();
        }
        timerText.Text = PlexaController.GetLocalizedString(TIMER_TEXT_KEY, (int)MathF.Round(lostTime));
    }

    public void HideOnWaveSpawned()
    {
        Hide();
        isStartedToShow = false;
    }

    protected override void Wake()
    {
        WaveController.OnWaveStartSpawn += WaveController_OnWaveStartSpawn;
        WaveController.OnTimeToSpawnWaveChanged += OnTimeToSpawnWaveChanged;
    }

    protected override void Destroyed()
    {
        WaveController.OnWaveStartSpawn -= WaveController_OnWaveStartSpawn;
        WaveController.OnTimeToSpawnWaveChanged -= OnTimeToSpawnWaveChanged;
    }

    private void WaveController_OnWaveStartSpawn(bool hasBoss, int waveIndex) => HideOnWaveSpawned();
}
