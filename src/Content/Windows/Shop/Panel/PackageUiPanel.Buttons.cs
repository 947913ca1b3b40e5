namespace Content;

/// <summary>The row of buttons that open the package. It follows the player's balance, free openings, and advertisements that are left.</summary>
public sealed partial class PackageUiPanel
{
    public Dictionary<PackageType, ITemplate<BuyPackageButton>> overridenBuyButtonPrefabs = [];
    public required ITemplate<BuyPackageButton> defaultBuyButtonPrefab;
    public ITemplate<BuyNPackagesButton>? buyNPackageButtonPrefab;
    public ITemplate<LimitedAdsBuyPackageButton>? limitedAdsBuyPackageButtonPrefab;

    /// <summary>Take the place of the usual ones beside a button for several packages, if wanted.</summary>
    public ITemplate<LimitedAdsBuyPackageButton>? newLimitedAdsBuyPackageButtonPrefab;
    public ITemplate<BuyPackageButton>? buyButtonWithTextPrefab;
    public bool shouldChangeBuyButtonOnNBuyButton, shouldChangeAdsButtonOnNBuyButton, shouldHideLimitedAdsButtonOnNPackageButton;

    public required Row buttonsLayoutGroup;
    public Dictionary<int, float> buttonsLayoutSpacingByButtonsCount = [];

    private BuyPackageButton? buyButton;
    private BuyNPackagesButton? buyNPackagesButton;
    private LimitedAdsBuyPackageButton? limitedAdsBuyPackageButton;
    private int currentNPackageCount;

    public CustomButton? BuyButton => buyButton;

    private CurrencyValue Price => Package.packageInfo.priceValue ?? new CurrencyValue();

    private void UpgradeCurrencyButton(CurrencyType currencyType, int amount)
    {
        if (connectedPackageObject is not null && currencyType == Price.currencyType)
            UpdateButtons();
    }

    /// <summary>Brings the whole row up to date. Buttons that fit stay as they are.</summary>
    private void UpdateButtons()
    {
        var isFree = Package.IsNextOpeningFree;
        currentNPackageCount = isFree ? 0 : CalculateNPackageCount();
        var hasNButton = currentNPackageCount > 0 && buyNPackageButtonPrefab is not null;
        UpdateLimitedAdsButton(isFree, hasNButton);
        UpdateBuyButton(isFree, hasNButton);
        if (Fit(ref buyNPackagesButton, hasNButton ? buyNPackageButtonPrefab : null, place: int.MaxValue))
            buyNPackagesButton!.Button.Clicked += _ => OnBuyClicked?.Invoke(ConnectedPackageType, currentNPackageCount, false);
        buyNPackagesButton?.SetCurrency(new CurrencyValue(Price.currencyType, Price.currencyValue * currentNPackageCount));
        buyNPackagesButton?.SetCount(currentNPackageCount);
        if (buttonsLayoutSpacingByButtonsCount.TryGetValue(buttonsLayoutGroup.Children.Count, out var gap))
            buttonsLayoutGroup.Gap = gap;
    }

    /// <summary>The most that the player can pay for in one go; 0 for none.</summary>
    private int CalculateNPackageCount() => !AbTestController.IsBuyX10PackageAvailable || Price.currencyType == CurrencyType.Ads
        ? 0
        : AbTestController.AvailableBuyNPackages
            .Where(count => CurrencyManager.HasCurrencyValue(Price.currencyType, Price.currencyValue * count)).DefaultIfEmpty().Max();

    private void UpdateBuyButton(bool isFree, bool hasNButton)
    {
        var usual = overridenBuyButtonPrefabs.GetValueOrDefault(ConnectedPackageType) ?? defaultBuyButtonPrefab;
        var wanted = hasNButton && shouldChangeBuyButtonOnNBuyButton ? buyButtonWithTextPrefab ?? usual : usual;
        if (Fit(ref buyButton, wanted, place: limitedAdsBuyPackageButton is null ? 0 : 1))
        {
            buyButton!.Button.Clicked += _ => OnBuyClicked?.Invoke(ConnectedPackageType, 1, false);
            (buyButton as CurrencyBuyButton)?.SetCurrency(Price);
            buyButton.IsFree = isFree;
            CheckSpecialLock();
        }
        if (buyButton is not CurrencyBuyButton)
            return;
        if (isFree || CurrencyManager.HasCurrencyValue(Price))
            buyButton.Unlock();
        else
            buyButton.Lock();
    }

    /// <summary>While the next opening is free no new one appears.</summary>
    private void UpdateLimitedAdsButton(bool isFree, bool hasNButton)
    {
        var isOffered = Package.packageInfo.isLimitedAdsAvailable && !isFree;
        var isHidden = hasNButton && shouldHideLimitedAdsButtonOnNPackageButton;
        limitedRefreshesPanel?.IsOn = isOffered && !isHidden;
        if (!isOffered)
            return;
        var isThere = Package.LimitedAdsOpensCount > 0 && !isHidden;
        var wanted = hasNButton && shouldChangeAdsButtonOnNBuyButton ? newLimitedAdsBuyPackageButtonPrefab : limitedAdsBuyPackageButtonPrefab;
        if (Fit(ref limitedAdsBuyPackageButton, isThere ? wanted : null, place: 0))
            limitedAdsBuyPackageButton!.Button.Clicked += _ => OnBuyClicked?.Invoke(ConnectedPackageType, 1, true);
        if (limitedAdsBuyPackageButton is null)
            return;
        RewardTicketUser.Instance.TryTrackRewardOffer(this);
        limitedAdsBuyPackageButton.SetCount(Package.LimitedAdsOpensCount);
    }

    /// <summary>Makes sure that a place of the row holds a copy of this template, or nothing. True if the button is a new one.</summary>
    private bool Fit<T>(ref T? button, ITemplate<T>? wanted, int place) where T : CustomButton
    {
        if (button?.Node.Template == wanted)
            return false;
        button?.Node.Destroy();
        button = wanted?.Create(buttonsLayoutGroup);
        button?.Node.Order = place;
        return button is not null;
    }
}
