namespace Content;

/// <summary>The button that starts the next wave. It comes when there is one, and goes when that starts.</summary>
public sealed partial class GameWindow
{
    public required ITemplate<CustomButton> forceSpawnWaveButtonPrefab;
    public required Node forceSpawnWaveButtonRoot;

    /// <summary>Seconds of game time.</summary>
    public float delayToShowStartWaveButton = 1;

    /// <summary>Shows and hides the hand that points at the button.</summary>
    public required BaseAnimation tutorialHandScaleAnimation;

    /// <summary>Real seconds after the button has come.</summary>
    public float delayToShowTutorial = 4;

    private CustomButton startWaveButton = null!;
    private Tween tutorialHandTween;

    /// <summary>All waves are done.</summary>
    private bool shouldLockWaveButton;

    private bool IsFirstTowerTutorial =>
        SaveManager.ModeSavedInfos.modeType == ModeType.TowerDefenceMode && AbTestController.IsFirstTowerTutorial
        && LevelTutorialController.GetClosestUpgradeTower() is not null;

    public void TryShowStartWaveButton()
    {
        if (!shouldLockWaveButton)
            Tweens.Delay(delayToShowStartWaveButton, this, static window => window.ShowStartWaveButton()).LinkTo(Node);
    }

    private void PrepareStartWaveButton()
    {
        startWaveButton = forceSpawnWaveButtonPrefab.Create(forceSpawnWaveButtonRoot);
        startWaveButton.OnClick += StartWaveButton_OnClick;
        if (!SaveManager.IsGameTutorialCompleted)
        {
            StartButtonState.OnStateStarted += ShowStartWaveButtonWithHand;
            FirstLevelTutorialController.OnAllStatesCompleted += FirstLevelTutorialController_OnAllStatesCompleted;
            return;
        }
        FollowWaves();
        if (IsFirstTowerTutorial)
            LevelTutorialController.OnTutorialCompleted += LevelTutorialController_OnTutorialCompleted;
        else
            TryShowStartWaveButton();
    }

    private void FollowWaves()
    {
        if (saveBaseLevel.IsWithGates)
            WaveGatesController.OnGateOpened += WaveGatesController_OnGateOpened;
        else
            WaveController.OnWaveCompleted += WaveController_OnWaveCompleted;
        WaveController.OnWaveStartSpawn += WaveController_OnWaveStartSpawn;
        WaveController.OnAllWavesCompleted += WaveController_OnAllWavesCompleted;
    }

    private void ForgetWaves()
    {
        WaveGatesController.OnGateOpened -= WaveGatesController_OnGateOpened;
        WaveController.OnWaveCompleted -= WaveController_OnWaveCompleted;
        WaveController.OnWaveStartSpawn -= WaveController_OnWaveStartSpawn;
        WaveController.OnAllWavesCompleted -= WaveController_OnAllWavesCompleted;
        StartButtonState.OnStateStarted -= ShowStartWaveButtonWithHand;
        FirstLevelTutorialController.OnAllStatesCompleted -= FirstLevelTutorialController_OnAllStatesCompleted;
        LevelTutorialController.OnTutorialCompleted -= LevelTutorialController_OnTutorialCompleted;
    }

    /// <summary>Meanwhile the last wave may have been told, and a saved level may have lost waves.</summary>
    private void ShowStartWaveButton()
    {
        if (shouldLockWaveButton || waveController.NextWaveIndex >= waveController.WavesCount)
            return;
        startWaveButton.Show();
        if (tutorialHandTween.IsActive)
            tutorialHandTween.Restart();
        else
            tutorialHandTween = Tweens.Delay(delayToShowTutorial, this, static window => window.tutorialHandScaleAnimation.Show())
                .SetClock(TweenClock.Real).LinkTo(Node).Keep();
    }

    private void HideStartWaveButton()
    {
        startWaveButton.Hide();
        tutorialHandTween.Pause();
        tutorialHandScaleAnimation.Hide();
    }

    private void StartWaveButton_OnClick(CustomButton button)
    {
        waveController.ForceStartWave();
        HideStartWaveButton();
    }

    private void WaveController_OnWaveCompleted(int nextWaveIndex) => TryShowStartWaveButton();

    private void WaveGatesController_OnGateOpened(bool isByInitialize) => TryShowStartWaveButton();

    private void WaveController_OnWaveStartSpawn(bool hasBoss, int waveIndex) => HideStartWaveButton();

    private void WaveController_OnAllWavesCompleted()
    {
        shouldLockWaveButton = true;
        if (startWaveButton.IsShow)
            HideStartWaveButton();
    }

    private void ShowStartWaveButtonWithHand()
    {
        startWaveButton.Show();
        tutorialHandScaleAnimation.Show();
    }

    /// <summary>The level goes on as any other.</summary>
    private void FirstLevelTutorialController_OnAllStatesCompleted()
    {
        FollowWaves();
        ShowStartWaveButtonWithHand();
    }

    /// <summary>Whoever was just shown around needs no hand for this.</summary>
    private void LevelTutorialController_OnTutorialCompleted()
    {
        LevelTutorialController.OnTutorialCompleted -= LevelTutorialController_OnTutorialCompleted;
        startWaveButton.Show();
    }
}
