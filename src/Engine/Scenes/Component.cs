namespace Engine;

/// <summary>
/// Behaviour of a node. Attach, wake and enable come in the call that first switches the node on; start comes later,
/// before the first step, so that whoever made the node can set it up in between. Field values belong to construction, never to wake.
/// Steps over time: <see cref="IPhysicsStep"/>, <see cref="IFrameStep"/>, <see cref="ILateStep"/>.
/// </summary>
public abstract class Component
{
    private bool isOn = true, isAttached, isAwake, isStarted, isWaiting;
    private List<Routine>? routines;

    /// <summary>Places on the lists of <see cref="Steps"/>, −1 while there is none.</summary>
    internal int PhysicsSlot = -1, FrameSlot = -1, LateSlot = -1;

    public Node Node { get; private set; } = null!;

    /// <summary>Its own switch. Off, it has no steps, but contacts, routines, tweens and handlers go on.</summary>
    public bool IsOn
    {
        get => isOn;
        set
        {
            isOn = value;
            RefreshSwitch();
        }
    }

    /// <summary>On, awake, and so is its node.</summary>
    public bool IsEnabled => isEnabled && !IsGone;
    private bool isEnabled;

    internal bool IsGone { get; private set; }

    public T? Get<T>() where T : class => Node.Get<T>();

    /// <summary>The first piece runs at once. Ends with the node's switch-off or destruction, not with this component's.</summary>
    public Routine Run(IEnumerator<Wait> pieces)
    {
        routines ??= [];
        routines.RemoveAll(static routine => routine.IsDone);
        var started = new Routine(this, pieces);
        routines.Add(started);
        started.Begin();
        return started;
    }

    /// <summary>
    /// For those who only look after something now and then: no frame step for so many seconds of game time. Hundreds who have nothing to do
    /// need not even be asked. Ends early when it is switched on anew.
    /// </summary>
    protected void Nap(float seconds) => Steps.Sleep(this, seconds);

    /// <summary>Takes only this component off its node.</summary>
    public void Destroy()
    {
        if (IsGone)
            return;
        Node.Components.Take(this);
        MarkGone();
        if (isAwake)
            Graveyard.Add(this);
    }

    /// <summary>Before any wake of the tree. For singletons that claim their slot.</summary>
    protected virtual void Attach() { }

    /// <summary>Once, in the call that first switches the node on.</summary>
    protected virtual void Wake() { }

    /// <summary>After all wakes, and each time that component and node are on again.</summary>
    protected virtual void Enable() { }

    /// <summary>Once, before the first step.</summary>
    protected virtual void Start() { }

    protected virtual void Disable() { }

    /// <summary>Once, at the frame's end, and only for what has woken. Remove your static event handlers here.</summary>
    protected virtual void Destroyed() { }

    /// <summary>After everything else. For singletons that give up their slot.</summary>
    protected virtual void Detach() { }

    public override string ToString() => $"{Node}:{GetType().Name}";

    internal void Join(Node node)
    {
        if (Node is not null)
            throw new InvalidOperationException($"{this} already has a node, and cannot join {node}.");
        Node = node;
        Joined();
    }

    /// <summary>For the engine's own parts that must work on sleeping nodes too.</summary>
    internal virtual void Joined() { }

    internal void ComeToLife()
    {
        AttachOnce();
        WakeOnce();
        RefreshSwitch();
    }

    internal void AttachOnce()
    {
        if (isAttached || IsGone)
            return;
        isAttached = true;
        Guard(static component => component.Attach());
    }

    internal void WakeOnce()
    {
        if (isAwake || IsGone)
            return;
        isAwake = true;
        Guard(static component => component.Wake());
    }

    internal void StartOnce()
    {
        isWaiting = false;
        if (!IsEnabled || isStarted || IsGone)
            return;
        isStarted = true;
        Guard(static component => component.Start());
        if (IsEnabled && !IsGone)
            Steps.Add(this);
    }

    internal void DestroyOnce()
    {
        StopRoutines();
        Steps.Remove(this);
        if (isAwake)
            Guard(static component => component.Destroyed());
        if (isAttached)
            Guard(static component => component.Detach());
        isAwake = isAttached = false;
    }

    internal void RefreshSwitch()
    {
        var shouldBe = isOn && isAwake && !IsGone && Node is { IsActive: true };
        if (shouldBe == isEnabled)
            return;
        isEnabled = shouldBe;
        if (shouldBe)
        {
            if (isStarted)
            {
                Steps.Add(this);
            }
            else if (!isWaiting)
            {
                isWaiting = true;
                Steps.Starts.Add(this);
            }
            Guard(static component => component.Enable());
        }
        else
        {
            Steps.Rest(this);
            Guard(static component => component.Disable());
        }
    }

    internal void StopRoutines()
    {
        if (routines is null)
            return;
        for (var i = routines.Count - 1; i >= 0; i--)
            routines[i].Stop();
        routines.Clear();
    }

    internal void MarkGone()
    {
        IsGone = true;
        Steps.Rest(this);
        StopRoutines();
        LeaveWorld();
    }

    /// <summary>For the engine's own parts that must be gone from contacts, rays and pictures at once.</summary>
    internal virtual void LeaveWorld() { }

    private void Guard(Action<Component> step)
    {
        try
        {
            step(this);
        }
        catch (Exception error)
        {
            Log.Error($"{this} failed.", error);
        }
    }
}
