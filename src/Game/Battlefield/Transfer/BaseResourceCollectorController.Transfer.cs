namespace Game;

/// <summary>How the pieces fly.</summary>
public partial class BaseResourceCollectorController
{
    /// <summary>Metres and seconds: whoever stops so far from where he has paid before, or so much later, begins with small pieces again.</summary>
    private const float Elsewhere = 1, Later = 3;

    public List<ResourceToTransfer> resourcesToTransfer = [];

    /// <summary>Worth of a piece, before it grows.</summary>
    public int stackAmount = 5;

    /// <summary>Seconds between two pieces, and of a flight.</summary>
    public float spawnDelay, resourceFlyDuration;

    /// <summary>Metres by which the bow rises, and degrees by which it leans at most.</summary>
    public float resourceFlyHeight = 1, resourceFlyAngle = 10;
    public Curve resourceFlyCurve = Curve.Line(), resourceScaleCurve = Curve.Line();

    /// <summary>Rounds through all currencies that found nothing to take.</summary>
    protected int nextResourceIndex;

    private Vector3 transferPosition;
    private Tween nextPiece;
    private double endedAt;

    /// <summary>A piece has landed: the share of the price that was paid with it, from 0 to 1.</summary>
    public event Action<float>? OnPieceLanded;

    /// <summary>All is paid, the purse is empty, or the squad has gone: what was paid may be stored now.</summary>
    public event Action? OnTransferEnded;

    /// <summary>As <see cref="stackAmount"/>, for the step that is being paid.</summary>
    public int StackAmount { get; set; }

    /// <summary>Pieces are on their way.</summary>
    public bool IsTransferring => nextPiece.IsActive;

    /// <summary>Something of its price is paid.</summary>
    public bool HasPart
    {
        get
        {
            foreach (var paid in currentResourceAmount.Values)
            {
                if (paid > 0)
                    return true;
            }
            return false;
        }
    }

    private void StartTransfer()
    {
        if (visit.Settle() > Elsewhere || Clock.Seconds > endedAt + Later)
            BeginWithSmallPieces();
        nextResourceIndex = 0;
        SpawnResource(0);
    }

    private void BeginWithSmallPieces() => resourcesToTransfer.ForEach(static resource => resource.currentStackAmountCoefficientFactor = 0);

    /// <summary>Sends one piece of the next currency that can be had and is still missing, and goes on later. When there is none, it ends.</summary>
    private void SpawnResource(int startIndex)
    {
        if (!isNeedSpawn || !IsPaying || nextResourceIndex > resourcesToTransfer.Count)
        {
            EndTransfer();
            return;
        }
        for (var i = startIndex; i < resourcesToTransfer.Count; i++)
        {
            var resource = resourcesToTransfer[i];
            var balance = CurrencyManager.GetCurrency(resource.resourceType, AddingType.Prefs);
            if (balance >= 1 && Missing(resource.resourceType) is > 0 and var missing)
            {
                nextResourceIndex = 0;
                if (!TrySend(resource, balance, missing))
                    continue;
                nextPiece = Tweens.Delay(
                    spawnDelay, (spot: this, next: (i + 1) % resourcesToTransfer.Count), static later => later.spot.SpawnResource(later.next)).SetId(this);
                break;
            }
            if (i < resourcesToTransfer.Count - 1)
                continue;
            nextResourceIndex++;
            SpawnResource(0);
        }
        SpawnCycleEnded();
        if (!IsResourcesSpawned())
            return;
        visit.Close();
        BeginWithSmallPieces();
        ResourcesSpawned();
        EndTransfer();
    }

    private void EndTransfer()
    {
        nextPiece.Kill();
        endedAt = Clock.Seconds;
        OnTransferEnded?.Invoke();
    }

    private int Missing(CurrencyType type)
    {
        currentResourceAmount.TryAdd(type, 0);
        return neededResourceAmount.GetValueOrDefault(type) - currentResourceAmount[type];
    }

    /// <summary>Only a living soldier can send one.</summary>
    private bool TrySend(ResourceToTransfer resource, int balance, int missing)
    {
        if (resource.resourcePrefab is null || PlayerController.Instance.AliveFriendlyCharacters.RandomValue() is not { } payer)
            return false;
        var type = resource.resourceType;
        var stack = (int)(resource.coefficientCurve.At(resource.currentStackAmountCoefficientFactor) * StackAmount);
        var amount = Math.Min(Math.Max(stack, 1), Math.Min(balance, missing));
        CurrencyManager.RemoveCurrency(type, amount, AddingType.PrefsAndUi, "");
        var paid = currentResourceAmount[type] += amount;
        ResourceAmountChanged(paid, amount);
        Launch(resource.resourcePrefab, payer.Position, (float)paid / neededResourceAmount[type]);
        gateCurrencyPopup?.UpdateValue(type, paid);
        resource.currentStackAmountCoefficientFactor += spawnDelay / resource.maxCoefficientDuration;
        return true;
    }

    private void Launch(ITemplate<FlyingPiece> template, Vector3 from, float share)
    {
        var piece = Pool.Take(template, from, Turning.Towards(transferPosition - from), Node);
        var lean = Dice.Looks.Between(-resourceFlyAngle, resourceFlyAngle);
        piece.Fly(from, transferPosition, resourceFlyHeight, lean, resourceFlyDuration, resourceFlyCurve, resourceScaleCurve)
            .SetId(this).OnDone((spot: this, piece, share), static landed => landed.spot.Land(landed.piece, landed.share));
    }

    private void Land(FlyingPiece piece, float share)
    {
        HapticsManager.Haptic(HapticType.Selection);
        Pool.Return(piece.Node);
        OnPieceLanded?.Invoke(share);
    }

    private bool IsResourcesSpawned()
    {
        if (!isNeedSpawn)
            return false;
        foreach (var resource in resourcesToTransfer)
        {
            if (Missing(resource.resourceType) > 0)
                return false;
        }
        isNeedSpawn = false;
        if (isNeedHideAfterPopupAfterSpawn)
            gateCurrencyPopup?.Hide();
        return true;
    }
}
