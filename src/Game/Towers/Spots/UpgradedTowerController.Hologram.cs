namespace Game;

/// <summary>What shows the tower before it is there.</summary>
public partial class UpgradedTowerController
{
    public BaseVisualController? hologramController;
    public TweenAnimationInfo showUnitAnimationInfo = new();

    /// <summary>Marks the place, and is gone as long as a tower stands there.</summary>
    public Node? slab;

    public void ShowHologram() => ScaleHologram(1);

    public void HideHologram() => ScaleHologram(0);

    public override void SetCurrentResourceAmount(CurrencyType type, int newAmount)
    {
        base.SetCurrentResourceAmount(type, newAmount);
        SpawnCycleEnded();
        if (!IsSpawned && HasPart)
            ShowHologram();
    }

    /// <summary>Shows what is paid.</summary>
    protected override void SpawnCycleEnded()
    {
        if (IsSpawned)
            return;
        var needed = neededResourceAmount.GetValueOrDefault(resourceType);
        hologramController?.ChangeFactor(needed > 0 ? (float)currentResourceAmount.GetValueOrDefault(resourceType) / needed : 1);
    }

    protected override void ShowResourceOnEntered()
    {
        base.ShowResourceOnEntered();
        if (!IsSpawned && !LevelManager.IsLevelDecided) // nothing is built after that
            ShowHologram();
    }

    protected override void ShowResourceOnExit()
    {
        base.ShowResourceOnExit();
        if (!IsSpawned && !HasPart) // what is built stays to be seen
            HideHologram();
    }

    /// <summary>The last pieces are still on their way: until they land, the tower goes on rising.</summary>
    private void FinishHologram(Component tower, bool isSeen)
    {
        slab?.ScaleTo(0, isSeen ? resourceFlyDuration : 0).LinkTo(Node);
        if (hologramController is not { } visual)
            return;
        visual.Node.IsOn = false;
        if (isSeen && visual is HologramController hologram)
            hologram.HandOver(tower.Node, resourceFlyDuration);
    }

    private void PrepareHologram()
    {
        slab?.ScaleTo(1, 0).LinkTo(Node);
        if (hologramController is not { } hologram)
            return;
        hologram.Node.IsOn = true;
        hologram.Initialize(0);
        hologram.Node.LocalAngles = new Vector3(0, localYEulerAnglesForUnit, 0);
        hologram.Node.LocalScale = Vector3.Zero;
    }

    private void ScaleHologram(float scale)
    {
        if (hologramController is not { } hologram)
            return;
        Tweens.Kill(hologram);
        showUnitAnimationInfo.Setup(hologram.Node.ScaleTo(scale, showUnitAnimationInfo.Duration), (object)hologram).LinkTo(hologram.Node);
    }
}
