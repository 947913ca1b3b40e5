namespace Game;

/// <summary>A place, mostly the one before the base: while it is crowded with enemies, or a boss stands there, a bomb is offered against them.</summary>
public sealed class HelpBombController : Component, IFrameStep
{
    public required Collider collider;
    public required TriggerCollisionChecker collisionChecker;
    public required ITemplate<Bullet> bombBullet;

    /// <summary>Metres above the middle of the enemies.</summary>
    public float yOffsetForBomb;
    public float bulletDamage;

    /// <summary>Seconds from the level's beginning, and from one bomb to the next offer.</summary>
    public float delayBetweenButton;

    /// <summary>Of those inside. From 0 on down nothing is ever offered.</summary>
    public int enemiesCountForShowButton, enemiesCountForHideButton;

    private readonly Occupants<Enemy> enemies = new();
    private float currentDelayBetweenShowButton;
    private bool isShown;

    /// <summary>Whose button it is, or was: it may be paid for after everybody has left.</summary>
    private static HelpBombController? offering;

    static HelpBombController() => App.AtReset(static () => (OnNeedShowButton, OnNeedHideButton, OnButtonClicked, offering) = (null, null, null, null));

    public static event Action? OnNeedShowButton, OnNeedHideButton;

    /// <summary>The bomb was paid for.</summary>
    public static event Action? OnButtonClicked;

    public static void TellOfPayment() => OnButtonClicked?.Invoke();

    void IFrameStep.FrameStep()
    {
        var present = enemies.All;
        var hasBoss = false;
        for (var i = 0; i < present.Count; i++)
            hasBoss |= present[i].IsBoss;
        if (isShown && !hasBoss && present.Count <= enemiesCountForHideButton)
            Hide();
        else if (!isShown && offering is not { isShown: true } && currentDelayBetweenShowButton >= delayBetweenButton
            && (hasBoss || present.Count >= enemiesCountForShowButton))
            Show();
        currentDelayBetweenShowButton += Clock.FrameSeconds;
    }

    protected override void Wake() => collider.IsOn = enemiesCountForShowButton > 0;

    protected override void Start()
    {
        var mode = LevelManager.IsInstanceExist ? LevelManager.Instance.CurrentLevel?.LevelType : null;
        if (enemiesCountForShowButton <= 0 || mode is not { } known || CommonLevelSettings.Instance?.HelpBombControllerModes.Contains(known) != true)
        {
            Node.IsOn = false;
            return;
        }
        collisionChecker.OnEnter += CollisionChecker_OnEnter;
        collisionChecker.OnExit += enemies.Leave;
        OnButtonClicked += DropBomb;
    }

    protected override void Destroyed()
    {
        OnButtonClicked -= DropBomb;
        if (offering == this)
            offering = null;
    }

    /// <summary>The button is static, and a level may have several such places: only the one that shows it answers.</summary>
    private void DropBomb()
    {
        if (offering != this)
            return;
        if (isShown)
            Hide();
        currentDelayBetweenShowButton = 0;
        bombBullet.Drop(FindCentre() + Vector3.UnitY * yOffsetForBomb, bulletDamage, Node);
        if (LevelManager.CurrentLevelSavedInfo is not { } saved)
            return;
        saved.rescueBombUsageCount++;
        LevelManager.SaveCurrentLevelInfo();
    }

    private Vector3 FindCentre()
    {
        var present = enemies.All;
        if (present.Count == 0)
            return Node.Position;
        var sum = Vector3.Zero;
        foreach (var enemy in present)
            sum += enemy.Position;
        return sum / present.Count;
    }

    private void Show()
    {
        isShown = true;
        offering = this;
        OnNeedShowButton?.Invoke();
    }

    private void Hide()
    {
        isShown = false;
        OnNeedHideButton?.Invoke();
    }

    private void CollisionChecker_OnEnter(Collider other)
    {
        if (other.Get<Enemy>() is { } enemy)
            enemies.Enter(other, enemy);
    }
}
