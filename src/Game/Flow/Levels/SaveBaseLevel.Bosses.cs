namespace Game;

/// <summary>The death of the last boss is watched in slow motion.</summary>
public partial class SaveBaseLevel
{
    private const float AlmostDead = 0.1f;

    /// <summary>Real seconds from the last boss's slow motion to its death.</summary>
    public float delayForKillBossAfterSlowMo = 2;
    public float bossKilledTimeScale = 0.25f;

    /// <summary>Real seconds from a boss's death until play goes on as before.</summary>
    public float delayReturnTimeScaleOnBossKilled = 2;

    /// <summary>Whose death all wait for.</summary>
    private BossEnemyComponent? watchedBoss;

    /// <summary>The picture belongs to a dying boss, or to the enemy's fallen base.</summary>
    public bool IsFallWatched => watchedBoss is not null || enemyBase is { IsAlive: false };

    protected static void RaiseBossFinallyKilled() => OnBossFinallyKilled?.Invoke();

    private void BossEnemyComponent_OnPrepareToDie(BossEnemyComponent component)
    {
        var boss = component.ConnectedEnemy;
        if (waveController.HasLivingBoss(besides: boss))
            return;
        watchedBoss = component;
        DisableJoystickInput();
        TimeManager.Instance.ChangeTimeScale(bossKilledTimeScale);
        PlayerController.Instance.CanReceiveDamage = false;
        boss.SetCurrentHealth(AlmostDead);
        component.EnableBossCamera();
        Tweens.Delay(delayForKillBossAfterSlowMo, new Held<Enemy>(boss), static boss => Finish(boss.Value)).SetClock(TweenClock.Unpaused).SetId(this);
        WindowManager.Instance.HideUiViaFade(false);
        CameraController.Instance.HideSigns();
        UiNotifications.Instance.StopAllNotifications();
    }

    private static void Finish(Enemy? boss)
    {
        if (boss is { IsAlive: true })
            boss.Kill(boss.GetEnemyComponent<BossEnemyComponent>()?.Slayer);
    }

    private void BossEnemyComponent_OnBossKill(BossEnemyComponent component) =>
        Tweens.Delay(delayReturnTimeScaleOnBossKilled, (this, component), static end => end.Item1.FinishBoss(end.component))
            .SetClock(TweenClock.Unpaused).SetId(this);

    private void FinishBoss(BossEnemyComponent component)
    {
        if (component == watchedBoss)
            ReturnToBattle(component);
        RaiseBossFinallyKilled();
    }

    private void ReturnToBattle(BossEnemyComponent component)
    {
        watchedBoss = null;
        if (!IsLevelEnded)
        {
            EnableJoystickInput();
            CameraController.Instance.ShowSigns();
            PlayerController.Instance.CanReceiveDamage = PlayerController.Instance.CanPlayerReceiveDamage = true;
        }
        else if (squadDeparture is not null)
            EnableJoystickInput();
        TimeManager.Instance.ChangeTimeScaleToNormal();
        component.DisableBossCamera();
        WindowManager.Instance.ShowUiViaFade();
        UiNotifications.Instance.ContinueAllNotifications();
    }
}
