namespace Game;

/// <summary>Appears under the finger, follows it, and tells its direction in every physics step until the finger is lifted.</summary>
public sealed class FloatingJoystick : Joystick, IPhysicsStep
{
    /// <summary>The ring stays where the finger came down.</summary>
    public bool isCenterStatic;

    /// <summary>Seen only while a finger is down: keys need none of them.</summary>
    public List<Painted> joystickImages = [];

    /// <summary>Steers the squad; else it only tells those who know it.</summary>
    public bool isStaticEvent = true;

    private Vector2 initialAnchoredPosition;

    /// <summary>Its direction was told since the player has taken it.</summary>
    private bool isHeard;

    static FloatingJoystick() => App.AtReset(static () => (OnJoystickStatic, OnJoystickFinish, OnLetGo) = (null, null, null));

    public static event Action<Vector2>? OnJoystickStatic;
    public event Action<Vector2>? OnJoystick;

    /// <summary>Nobody steers any more.</summary>
    public static event Action? OnJoystickFinish;

    /// <summary>Comes after it if the player himself has stopped, and nobody took the joystick from him.</summary>
    public static event Action? OnLetGo;

    public override void OnPointerDown(Vector2 position)
    {
        background.Node.Position = new Vector3(position, 0);
        ShowImages(IsTouched);
        isHeard = false;
        base.OnPointerDown(position);
    }

    public override void OnPointerUp()
    {
        background.AnchoredPosition = initialAnchoredPosition;
        ShowImages(false);
        base.OnPointerUp();
        OnJoystickFinish?.Invoke();
    }

    /// <summary>A touchpad's tap may be over before anybody has heard of it, and lets go of nothing.</summary>
    public override void LetGo()
    {
        var isTap = IsInputActive && !isHeard;
        base.LetGo();
        if (!isTap)
            OnLetGo?.Invoke();
    }

    void IPhysicsStep.PhysicsStep()
    {
        if (!IsInputActive)
            return;
        isHeard = true;
        (isStaticEvent ? OnJoystickStatic : OnJoystick)?.Invoke(Direction);
    }

    /// <summary>The ring follows by as much as the finger is beyond its rim.</summary>
    protected override void HandleInput(float magnitude, Vector2 radius)
    {
        base.HandleInput(magnitude, radius);
        if (magnitude > 1 && !isCenterStatic)
            background.AnchoredPosition += input * (magnitude - 1) * radius;
    }

    protected override void Start()
    {
        base.Start();
        initialAnchoredPosition = background.AnchoredPosition;
        ShowImages(false);
    }

    private void ShowImages(bool areSeen)
    {
        foreach (var image in joystickImages)
            image.IsOn = areSeen;
    }
}
