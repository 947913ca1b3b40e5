namespace Content;

/// <summary>The health of the player's base. It is seen for a while after each hit.</summary>
public sealed class PlayerBaseBar : UiUnitDoubleHealthBar
{
    /// <summary>Seconds.</summary>
    public float delayForHideHealthBar = 4;

    private float currentTimeToHide;
    private BaseUnit? playerBase;

    /// <summary>Binds itself to the base of the running level, whoever is given.</summary>
    public override void Initialize(IHealthable unit)
    {
        if (LevelManager.Instance.CurrentLevel?.MainBase is not { } mainBase)
            return;
        base.Initialize(mainBase);
        playerBase = mainBase;
        mainBase.OnTakeDamage += ShowForAWhile;
    }

    public override void FrameStep()
    {
        base.FrameStep();
        if (!IsShowed)
            return;
        currentTimeToHide -= Clock.FrameSeconds;
        if (currentTimeToHide > 0)
            return;
        IsShowed = false;
        showHideAnimation.Hide();
    }

    protected override void Start()
    {
        if (LevelManager.IsInstanceExist && LevelManager.Instance.CurrentLevel is not null)
            Bind(false);
        else
            LevelManager.OnLevelCreated += Bind;
    }

    protected override void Destroyed()
    {
        base.Destroyed();
        LevelManager.OnLevelCreated -= Bind;
        playerBase?.OnTakeDamage -= ShowForAWhile;
    }

    private void Bind(bool isNewLevel) => Initialize(null!);

    private void ShowForAWhile(float healthLeft)
    {
        currentTimeToHide = delayForHideHealthBar;
        if (IsShowed)
            return;
        IsShowed = true;
        showHideAnimation.Show();
    }
}
