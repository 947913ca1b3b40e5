namespace Game;

/// <summary>Comes down from the sky, empty. It goes on while the game stands still for its first picture.</summary>
public partial class VehicleUnit
{
    /// <param name="callback">when it stands on the ground</param>
    public virtual void Spawn(Action? callback)
    {
        SetTracks(isLaying: false);
        Node.IsOn = true;
        StopHiding();
        if (isInitialized)
            SetCurrentHealth(MaxHealthPoints);
        Node.LocalPosition = Node.LocalPosition with { Y = 0 };
        Animator?.StartOver();
        collider!.IsOn = false;
        PlexaController.TrackEvent("vehicle_unit_spawned", 0, 0, vehicleKey, "");
        model!.LocalPosition = Vector3.UnitY * respawnOffset;
        model.LocalRotation = Quaternion.Identity;
        this.Unfold();
        model.ShakeRotation(respawnFlyDuration, respawnRotationStrength, respawnRotationVibrato, respawnRotationRandomness)
            .SetClock(TweenClock.Real).LinkTo(Node);
        var parachute = parachutePrefab is null ? null : Pool.Take(parachutePrefab, Node.Position, Quaternion.Identity, model);
        parachute?.Show();
        model.MoveLocallyTo(Vector3.Zero, respawnFlyDuration).SetEase(flyCurve).SetClock(TweenClock.Real).LinkTo(Node).OnDone(() =>
        {
            parachute?.Hide(parachute.BackToPool);
            OnParachuteLand();
            callback?.Invoke();
        });
    }

    protected override void OnParachuteLand()
    {
        base.OnParachuteLand();
        SetTracks(isLaying: true);
        OnLand?.Invoke();
    }

    /// <summary>What lies there already fades by itself when it stops.</summary>
    private void SetTracks(bool isLaying)
    {
        foreach (var trail in trails)
        {
            if (isLaying)
                trail.Clear();
            trail.IsLaying = isLaying;
        }
    }
}
