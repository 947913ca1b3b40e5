namespace Content;

/// <summary>A soldier of the squad as he stands on the menu's field.</summary>
public sealed class CardVisualUnit : Component
{
    private static readonly Parameter RespawnHashKey = "Respawn", WeatherHashKey = "WeatherType", GrabbedHashKey = "IsGrabbed";

    /// <summary>Its node is the model, which moves while the soldier keeps his place.</summary>
    public required Animator animator;

    /// <summary>By which he can be taken.</summary>
    public required Collider grabCollider;
    public required UpgradedSkinComponent upgradedSkinComponent;
    public required BaseAnimation showHideAnimation;
    public WeatherType weatherType = WeatherType.Default;
    public Node? weapon;
    public ITemplate<Parashute>? parachutePrefab;
    public Node? parachutePlace;

    /// <summary>Metres above his place where he comes into view.</summary>
    public float respawnOffset = 5;

    /// <summary>Seconds.</summary>
    public float respawnFlyDuration = 3;
    public Curve flyCurve = Curve.Line();

    /// <summary>How he sways on the way, in degrees.</summary>
    public float respawnRotationStrength = 30, respawnRotationRandomness = 90;
    public int respawnRotationVibrato = 3;
    public TweenAnimationInfo showGunAnimation = new(0.25f, 0) { ease = Ease.OutBack };

    /// <summary>How high he hangs while he is carried, and how quickly he is lifted and put down.</summary>
    public float carriedHeight = 0.7f, liftSeconds = 0.15f;

    /// <summary>Played with each level that he gains before the player's eyes.</summary>
    public EffectGenerationInfo upgradeEffectGenerationInfo = new();
    public BaseAnimation? upgradeAnimation;

    private Parashute? parachute;

    public event Action<CardVisualUnit>? OnKilled;
    public event Action<int>? OnUpgraded;
    public event Action? OnGrabbed;

    public int Level { get; private set; }

    private Node Model => animator.Node;

    /// <summary>Comes down from the sky. His gun arrives last.</summary>
    public void LandOnParachute()
    {
        animator.SetInt(WeatherHashKey, (int)weatherType);
        animator.SetTrigger(RespawnHashKey);
        weapon?.LocalScale = Vector3.Zero;
        Model.LocalPosition = Vector3.UnitY * respawnOffset;
        parachute = parachutePrefab?.Create(Model.Position, Quaternion.Identity, parachutePlace);
        parachute?.Show();
        grabCollider.IsOn = false;
        Model.ShakeRotation(respawnFlyDuration, respawnRotationStrength, respawnRotationVibrato, respawnRotationRandomness).LinkTo(Node);
        Model.MoveLocallyTo(Vector3.Zero, respawnFlyDuration).SetEase(flyCurve).LinkTo(Node).OnDone(this, static soldier => soldier.Land());
    }

    /// <summary>A finger has taken him by the scruff.</summary>
    public void Grab()
    {
        OnGrabbed?.Invoke();
        animator.SetBool(GrabbedHashKey, true);
        Lift(carriedHeight);
    }

    public void PutDown()
    {
        animator.SetBool(GrabbedHashKey, false);
        Lift(0);
    }

    public void UpgradeApplied(int level, bool isWithEffect)
    {
        upgradedSkinComponent.UpgradeApplied(level, isWithEffect);
        Level = level;
        OnUpgraded?.Invoke(level);
        if (!isWithEffect)
            return;
        upgradeEffectGenerationInfo.CreateAndPlayEffect();
        upgradeAnimation?.Show();
    }

    public void Kill()
    {
        OnKilled?.Invoke(this);
        Hide(callback: Node.Destroy);
    }

    public void Show(bool isImmediately = false, Action? callback = null) => showHideAnimation.Show(isImmediately, callback);

    public void Hide(bool isImmediately = false, Action? callback = null) => showHideAnimation.Hide(isImmediately, callback);

    protected override void Wake() => animator.SetInt(WeatherHashKey, (int)weatherType);

    private void Land()
    {
        if (parachute.Exists())
            parachute.Hide(parachute.Node.Destroy);
        parachute = null;
        grabCollider.IsOn = true;
        if (weapon is not null)
            showGunAnimation.Setup(weapon.ScaleTo(1, showGunAnimation.Duration), weapon);
    }

    private void Lift(float height) => Model.MoveLocalYTo(height, liftSeconds).SetEase(Ease.OutQuad).LinkTo(Node);
}
