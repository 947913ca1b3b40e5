namespace Game;

/// <summary>Lists over a tower what its new star has made better, and fades away.</summary>
public sealed class UpgradeUnitPopup : Component
{
    public ITemplate<UpgradeUnitPopupItem>? itemPrefab;
    public Node? container;
    public BaseAnimation? showAnimation;

    /// <summary>Real seconds.</summary>
    public float delayBetweenShowParameters = 0.15f, delayToHidePopup = 1.5f;

    private readonly List<UpgradeUnitPopupItem> spawnedItems = [];
    private Tween hideTween;

    public int LineCount => spawnedItems.Count;

    public void Initialize(List<ChangedUnitParameter> changedUnitParameters, TowerUnitType upgradedUnitType)
    {
        spawnedItems.DestroyAllFromScene();
        if (itemPrefab is null)
            return;
        foreach (var change in changedUnitParameters)
        {
            var item = itemPrefab.Create(container);
            item.Initialize(change, upgradedUnitType);
            Tweens.Delay(spawnedItems.Count * delayBetweenShowParameters, item, static item => item.Show()).SetClock(TweenClock.Real).LinkTo(item.Node);
            spawnedItems.Add(item);
        }
    }

    /// <summary>Shown again, it stays for the whole time from then on.</summary>
    public void Show()
    {
        showAnimation?.Show();
        Node.Rearm(ref hideTween, delayToHidePopup, this, static popup => popup.Hide(), TweenClock.Real);
    }

    public void Hide()
    {
        foreach (var item in spawnedItems)
            item.Hide();
        showAnimation?.Hide();
    }
}
