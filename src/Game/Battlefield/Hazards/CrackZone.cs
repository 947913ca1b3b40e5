namespace Game;

/// <summary>A fissure: whoever steps into it falls, and is gone.</summary>
public sealed class CrackZone : Component
{
    public required TriggerEventsTracker localTrigger;

    /// <summary>Somebody has fallen in.</summary>
    public event Action<BaseCharacter>? OnSwallowed;

    protected override void Wake() => localTrigger.OnEnter += LocalTrigger_OnEnter;

    protected override void Destroyed() => localTrigger.OnEnter -= LocalTrigger_OnEnter;

    /// <summary>He falls in, and is not thrown.</summary>
    private void LocalTrigger_OnEnter(Collider own, Collider other)
    {
        if (other.Get<BaseCharacter>() is not { IsAlive: true } character)
            return;
        var isThrown = character.IsRagdollForcedWhileDeath;
        character.IsRagdollForcedWhileDeath = false;
        character.KillInstant();
        character.IsRagdollForcedWhileDeath = isThrown;
        OnSwallowed?.Invoke(character);
    }
}
