namespace Game;

/// <summary>Offers to mend the base while the squad stands near it.</summary>
public class HealBaseRewardPopup : BaseWorldPositionLinkedUiElement
{
    /// <summary>The offer was taken and paid for.</summary>
    public event Action? OnRewardGot;

    /// <param name="newLocalTrigger">where the squad must stand</param>
    public virtual void SetLocalTrigger(TriggerEventsTracker? newLocalTrigger) { }

    public virtual void SetCanShow(bool value) { }

    public virtual void Hide() { }

    protected void RaiseRewardGot() => OnRewardGot?.Invoke();
}
