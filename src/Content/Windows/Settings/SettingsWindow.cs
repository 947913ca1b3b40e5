namespace Content;

/// <summary>The settings in a battle, which waits meanwhile. From here the player can also leave it.</summary>
public class SettingsWindow : BaseWindow
{
    public required Rect backgroundRectTransform;

    /// <summary>How much higher the window is with its last row: home and support.</summary>
    public float homeButtonOffset;
    public required CustomButton closeButton, supportButton;
    public CustomButton? homeButton;
    public required Label versionText;

    protected Vector2 originalBackSize, originalBackPosition;

    public override void Show(BaseWindowInfo screenInfo)
    {
        base.Show(screenInfo);
        supportButton.Node.IsOn = PlexaController.HasSupportPage;
        if (TrySetupHomeButton())
            backgroundRectTransform.Height = originalBackSize.Y + homeButtonOffset;
        versionText.Text = PlexaController.PlexaVersion;
        TimeManager.Instance.StopGame();
    }

    /// <summary>It cannot be closed twice.</summary>
    public override void Hide(Action? onComplete = null, bool isNeedDestroy = true)
    {
        base.Hide(onComplete, isNeedDestroy);
        closeButton.Lock();
    }

    /// <summary>Nobody leaves his very first level. Answers whether the last row holds anything.</summary>
    protected virtual bool TrySetupHomeButton()
    {
        homeButton!.Node.IsOn = ProgressManager.LastCompletedLevel > 0;
        return homeButton.Node.IsOn || supportButton.Node.IsOn;
    }

    protected virtual void Close()
    {
        TimeManager.Instance.ResumeGame();
        Hide();
    }

    protected override void Wake()
    {
        originalBackSize = backgroundRectTransform.Size;
        originalBackPosition = backgroundRectTransform.AnchoredPosition;
        closeButton.Button.Clicked += _ => Close();
        homeButton?.Button.Clicked += static _ => GoHome();
    }

    private static void GoHome()
    {
        WindowManager.Instance.ShowWindow(WindowType.UWantLeaveAndLoseWindow, new DoYouWantLeaveWindowInfo
        {
            onLeavePress = static () =>
            {
                if (SaveManager.LastWaveSavedInfo.IsLeavingCostly())
                    CurrencyManager.RemoveLastWaveCurrency();
                LevelManager.Instance.GoHome();
            },
            onStayPress = Stay, onClosePress = Stay,
        });

        static void Stay() => WindowManager.Instance.Hide(WindowType.UWantLeaveAndLoseWindow);
    }
}
