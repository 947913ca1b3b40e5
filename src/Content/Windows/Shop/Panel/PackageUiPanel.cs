namespace Content;

/// <summary>The card of a package in the shop: what it is, what is in it, and the buttons that open it. A larger one serves as preview.</summary>
public sealed partial class PackageUiPanel : Component, IRewardOfferSender, ITranslated
{
    /// <summary>A preview has opened, or has closed without a purchase that went on.</summary>
    public static event Action<bool>? OnPreviewPackageShowed;

    /// <summary>The package, how many of it, and whether one of its openings for an advertisement is to be used.</summary>
    public event Action<PackageType, int, bool>? OnBuyClicked;

    public List<BaseAnimation> showHideAnimations = [];
    public required Image panelImage, packageImage;
    public Image? titleBackgroundImage, blackout, glowImage;
    public Label? packageNameText;
    public ITemplate<ContainsPanel>? containsPanelPrefab;

    /// <summary>For a package with a promise.</summary>
    public ITemplate<GuaranteedRewardContainsPanel>? guaranteedRewardContainsPanel;
    public required Node containsPanelParent;
    public PackageLabel? label;

    /// <summary>For the golden package, and for the elite ones that are in its place where squad and towers have packages of their own.</summary>
    public EffectHandler? vfxSparks;
    public PackPanelInfoButton? packPanelInfoButton;
    public CustomButton? additionalInfoButton, closeButton;
    public ITemplate<PackageUiPanel>? previewPanelPrefab;
    public bool isPreviewPanel;

    private PackageObject? connectedPackageObject;
    private ContainsPanel? containsPanel;
    private PackageUiPanel? previewPanel;

    static PackageUiPanel() => App.AtReset(static () => OnPreviewPackageShowed = null);

    public PackageType ConnectedPackageType => Package.packageType;
    public List<BaseAnimation> ShowHideAnimations => showHideAnimations;
    public bool IsSpecial => Package.packageInfo.isSpecial;

    public bool IsNeedSendRewardOffer =>
        buyButton is AdsButton { IsShow: true, IsLocked: false, Button.IsOn: true } && limitedAdsBuyPackageButton.Exists();
    public bool IsNeedShowTicketsValueBar => true;
    public string RewardOfferName => ShopMenuController.LimitedAdsPlacement(ConnectedPackageType);

    private PackageObject Package => connectedPackageObject ?? throw new InvalidOperationException($"{this} shows no package yet.");

    public void FailToSendRewardOffer() { }

    /// <summary>Once, right after the card was made.</summary>
    public void CreatePackage(PackageObject package)
    {
        connectedPackageObject = package;
        ShowLook();
        packPanelInfoButton?.Button.Clicked += _ => OpenPreview();
        additionalInfoButton?.Button.Clicked += _ => OpenPreview();
        closeButton?.Button.Clicked += _ => Close();
        containsPanel = (package.packageInfo.hasGuaranteedReward ? guaranteedRewardContainsPanel : containsPanelPrefab)?.Create(containsPanelParent);
        containsPanel?.Initialize(package);
        Refresh();
        Run(CountDown(package.packageInfo));
        package.OnOpened += PackageObject_OnOpened;
    }

    public void Show() => showHideAnimations.Show();

    /// <summary>The next opening costs something else than before.</summary>
    public void Refresh()
    {
        UpdateButtons();
        TryInitializeFreeOpening(Package);
    }

    public void Translate()
    {
        ShowLook();
        InitializeContentPanel(Package);
        UpdateButtons();
    }

    public void InitializeContentPanel(IPackageObject<BasePackageObjectInfo> package) => containsPanel?.Initialize(package);

    protected override void Wake() => CurrencyManager.OnCurrencyPrefsValueChanged += UpgradeCurrencyButton;

    protected override void Destroyed()
    {
        CurrencyManager.OnCurrencyPrefsValueChanged -= UpgradeCurrencyButton;
        connectedPackageObject?.OnOpened -= PackageObject_OnOpened;
    }

    private void ShowLook()
    {
        var look = isPreviewPanel ? CommonObjectsData.GetPreviewPackageData(ConnectedPackageType) : CommonObjectsData.GetPackageData(ConnectedPackageType);
        panelImage.Picture = isPreviewPanel && AbTestController.IsSeparatedShopPacks && Package.GetCurrentPackageRewardInfoList(out _).Count > 2
            ? look.shopBigBackgroundSprite
            : look.shopBackgroundSprite;
        packageImage.Picture = look.iconSprite;
        titleBackgroundImage?.Picture = look.titleBackgroundSprite;
        glowImage?.Picture = look.glowSprite;
        blackout?.Picture = look.blackout;
        packageNameText?.Text = look.PackageName;
        packPanelInfoButton?.SetSprite(look.infoButtonSprite);
        label?.Fill(Package.packageInfo.packLabelInfo, look);
        if (ConnectedPackageType is PackageType.Gold or PackageType.SquadVip or PackageType.TowerVip)
            vfxSparks?.PlayLoopingEffect(true);
        else
            vfxSparks?.StopEffect();
    }

    private void PackageObject_OnOpened(PackageObject package) => Refresh();

    /// <summary>Above all windows.</summary>
    private void OpenPreview()
    {
        if (previewPanel.Exists() || previewPanelPrefab is null)
            return;
        previewPanel = previewPanelPrefab.Create(WindowManager.Instance.Node);
        previewPanel.CreatePackage(Package);
        previewPanel.Show();
        previewPanel.OnBuyClicked += PreviewPanel_OnBuyClicked;
        OnPreviewPackageShowed?.Invoke(true);
    }

    /// <summary>Whatever made room for the preview comes back first, as an advertisement may yet be broken off.</summary>
    private void PreviewPanel_OnBuyClicked(PackageType type, int count, bool isByLimitedAds)
    {
        previewPanel?.Node.Destroy();
        OnPreviewPackageShowed?.Invoke(false);
        OnBuyClicked?.Invoke(type, count, isByLimitedAds);
    }

    private void Close()
    {
        showHideAnimations.Hide(callback: Node.Destroy);
        if (isPreviewPanel)
            OnPreviewPackageShowed?.Invoke(false);
    }
}
