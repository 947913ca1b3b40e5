namespace Game;

/// <summary>From the moment when the web snaps.</summary>
public sealed partial class WebTrapObstacle
{
    private void ActivateTrap()
    {
        foreach (var enemy in walkers.All)
        {
            if (IsEnemyAvailableForWebTrap(enemy))
                catches.Add(new CaughtEnemy(enemy));
        }
        walkers.Clear();
        catches.ForEach(Catch);
        if (catches.Count == 0)
        {
            isTrapActivated = false;
            return;
        }
        isNeedFollow = true;
        triggerCollisionChecker.Node.IsOn = false;
        trapAnimator.SetTrigger(activateTrap);
        Caught?.Invoke(this);
        Tweens.Delay(delayToEnableWebCollider, this, static trap => trap.ActivateWeb()).LinkTo(Node);
    }

    private void Catch(CaughtEnemy info)
    {
        var enemy = info.enemy;
        info.offset = enemy.Position - trapCenterPoint.Position;
        if (info.offset.Length() > webBordersSphereRadius)
        {
            var border = info.offset.ToDirection() * webBordersSphereRadius;
            Tweens.Value(info, info.offset, border, moveToBordersDuration, static (info, offset) => info.offset = offset).LinkTo(Node);
        }
        enemy.WebTrapActivated();
        enemy.AddToHideBodyDelay += delayToEnableWebCollider + delayToHideTrap;
        enemy.AddToDestroyDelay += delayToEnableWebCollider + delayToHideTrap;
        enemy.KillInstant();
        enemy.TryEnableRagdoll(false);
        enemy.TryEnableMainRagdollBone(false);
    }

    private void ActivateWeb()
    {
        isNeedFollow = false;
        foreach (var caught in catches)
            caught.enemy.TryEnableMainRagdollBone(true);
        webCollider?.IsOn = true;
        Tweens.Delay(delayToHideTrap, this, static trap => trap.CarryOff()).LinkTo(Node);
    }

    private void CarryOff()
    {
        foreach (var caught in catches)
        {
            caught.enemy.TryDisableRagdoll();
            caught.enemy.Node.SetParent(webBoneTransform);
        }
        webBoneTransform.ScaleTo(0, SecondsToShrink).LinkTo(Node).OnDone(this, static trap => trap.Vanish());
    }

    /// <summary>The dead go back to where they came from, and not with the trap.</summary>
    private void Vanish()
    {
        foreach (var caught in catches)
        {
            caught.enemy.Node.SetParent(null, keepWorldPose: false); // else they stay as small as the bone
            Pool.Return(caught.enemy.Node);
        }
        catches.Clear();
        UseUp();
    }
}
