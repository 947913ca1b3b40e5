namespace Game;

/// <summary>Turns the way from its ring's middle to a finger into a direction whose length is at most 1. Places are canvas units.</summary>
public class Joystick : Singleton<Joystick>, IFrameStep, IPressed
{
    private const float DegreesOfAxis = 22.5f;

    /// <summary>Canvas units from where he came down: a thumb that only rests there, or closes a window, does not steer.</summary>
    private const float Steers = 20;

    /// <summary>How far the knob goes, in radii of the ring.</summary>
    public float handleRange = 1;

    /// <summary>What is shorter counts as nothing.</summary>
    public float deadZone;
    public AxisOptions axisOptions;

    /// <summary>Only -1, 0 and 1 are told.</summary>
    public bool snapX, snapY;

    /// <summary>The ring, and the knob that lies in it. Only one that was never placed has none: it can be let go, and no more.</summary>
    public Rect background = null!, handle = null!;

    protected Vector2 input;

    private Touch? finger;

    /// <summary>It was steering when all input was switched off.</summary>
    private Touch? interrupted;

    /// <summary>Where the ring lay under the finger when the joystick was taken away.</summary>
    private Vector2 centre;

    public Vector2 Direction => new(Horizontal, Vertical);
    public float Horizontal => snapX ? SnapFloat(input.X, AxisOptions.Horizontal) : input.X;
    public float Vertical => snapY ? SnapFloat(input.Y, AxisOptions.Vertical) : input.Y;

    public float HandleRange
    {
        get => handleRange;
        set => handleRange = MathF.Abs(value);
    }

    public float DeadZone
    {
        get => deadZone;
        set => deadZone = MathF.Abs(value);
    }

    public bool SnapX
    {
        get => snapX;
        set => snapX = value;
    }

    public bool SnapY
    {
        get => snapY;
        set => snapY = value;
    }

    public AxisOptions AxisOptions
    {
        set => axisOptions = value;
    }

    /// <summary>Somebody steers.</summary>
    public bool IsInputActive { get; private set; }

    /// <summary>A finger lies on it, whether or not it still steers.</summary>
    public bool IsTouched => finger is not null;

    /// <summary>Off, it is let go and answers nobody. Whoever holds it when it comes back steers at once, in the direction that he shows.</summary>
    public bool IsOffered
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            if (!value)
                TakeAway();
            else if (finger is not null)
                GiveTo(finger);
        }
    } = true;

    public virtual void OnPointerDown(Vector2 position)
    {
        OnDrag(position);
        IsInputActive = true;
    }

    public void OnDrag(Vector2 position)
    {
        var radius = background.Size / 2;
        var centre = background.PointAt(Spot.Centre);
        var scale = background.Node.WorldScale;
        input = (position - new Vector2(centre.X, centre.Y)) / (radius * new Vector2(scale.X, scale.Y));
        if (axisOptions == AxisOptions.Horizontal)
            input.Y = 0;
        else if (axisOptions == AxisOptions.Vertical)
            input.X = 0;
        HandleInput(input.Length(), radius);
        handle.AnchoredPosition = input * radius * handleRange;
    }

    /// <summary>The player himself lifts his finger, or releases his keys.</summary>
    public virtual void LetGo() => OnPointerUp();

    /// <summary>Nobody steers any more. Others call it to take the joystick from the player.</summary>
    public virtual void OnPointerUp()
    {
        input = Vector2.Zero;
        handle?.AnchoredPosition = Vector2.Zero;
        IsInputActive = false;
    }

    /// <summary>Decides what a reading is worth.</summary>
    protected virtual void HandleInput(float magnitude, Vector2 radius)
    {
        if (!(magnitude > deadZone))
            input = Vector2.Zero;
        else if (magnitude > 1)
            input /= magnitude;
    }

    protected override void Start()
    {
        HandleRange = handleRange;
        DeadZone = deadZone;
        if (Node.GetAbove<Canvas>() is null)
        {
            Log.Error("The Joystick is not placed inside a canvas");
            return;
        }
        handle.At = Spot.Centre;
        handle.AnchoredPosition = Vector2.Zero;
    }

    /// <summary>Whoever switches it off under a finger has let go of it.</summary>
    protected override void Disable()
    {
        finger = interrupted = null;
        if (IsInputActive && this.Exists())
            OnPointerUp();
    }

    /// <summary>Whoever still holds it when input comes back steers on. So does whoever has put his thumb down meanwhile.</summary>
    void IFrameStep.FrameStep()
    {
        if (interrupted is { IsOver: true })
            interrupted = null;
        for (var i = 0; finger is null && i < Touches.All.Count; i++)
        {
            var touch = Touches.All[i];
            if (touch == interrupted || !touch.IsNew && Vector2.Distance(touch.Start, touch.Position) > Steers)
                Pointers.Resume(touch, Node);
        }
    }

    /// <summary>A second finger changes nothing.</summary>
    void IPressed.PressBegan(Touch touch)
    {
        if (finger is not null)
            return;
        finger = touch;
        if (touch != interrupted)
            centre = touch.Start;
        interrupted = null;
        if (IsOffered)
            GiveTo(touch);
    }

    void IPressed.PressMoved(Touch touch)
    {
        if (touch == finger && IsInputActive)
            OnDrag(touch.Position);
    }

    void IPressed.PressEnded(Touch touch)
    {
        if (touch != finger)
            return;
        finger = null;
        if (touch is { IsOver: true, IsLost: false })
        {
            LetGo();
            return;
        }
        interrupted = touch;
        TakeAway();
    }

    /// <summary>In the direction that he shows already.</summary>
    private void GiveTo(Touch touch)
    {
        OnPointerDown(centre);
        OnDrag(touch.Position);
    }

    private void TakeAway()
    {
        if (IsInputActive && background.PointAt(Spot.Centre) is var place)
            centre = new Vector2(place.X, place.Y);
        OnPointerUp();
    }

    /// <summary>With both axes eight directions are left.</summary>
    private float SnapFloat(float value, AxisOptions snapAxis)
    {
        if (value == 0)
            return value;
        if (axisOptions == AxisOptions.Both)
        {
            var fromUp = float.RadiansToDegrees(MathF.Atan2(MathF.Abs(input.X), input.Y));
            var isAcross = snapAxis == AxisOptions.Horizontal
                ? fromUp is < DegreesOfAxis or > 180 - DegreesOfAxis
                : fromUp is > 90 - DegreesOfAxis and < 90 + DegreesOfAxis;
            if (isAcross)
                return 0;
        }
        return value > 0 ? 1 : -1;
    }
}
