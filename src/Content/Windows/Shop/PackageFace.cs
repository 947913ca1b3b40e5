namespace Content;

/// <summary>A package to look at: its picture in rays of light, its name, what it holds, and the keys that open it. Each view of it lays them out in its own way.</summary>
internal sealed class PackageFace : Piece
{
    private static readonly Length wider = new(1.4f, 0);

    private static readonly Dictionary<PackageType, ITemplate<BuyPackageButton>> filmKeys = new()
    {
        [PackageType.SeparatedThankU] = BuyKeys.Film, [PackageType.ThankU] = BuyKeys.Film,
    };

    private readonly Node picture = new("Picture"), contents = new("Contents");
    private readonly Label name = new("", Lettering.Title);
    private readonly Row keys = new() { Gap = 14 };

    public PackageFace()
    {
        var back = new Image { CatchesPresses = true };
        var package = new Image { Rect = new Rect() };
        var twinkle = PackageEffects.Twinkle.Build();
        picture.Children.Add(new Rays(Colours.White.Fade(0.35f)) { Rect = new Rect(wider, wider) });
        picture.Children.Add(package);
        picture.Children.Add(twinkle);
        Components.Add(back);
        foreach (var part in (Node[])[picture, name, contents, keys])
            Children.Add(part);
        Panel = new PackageUiPanel
        {
            panelImage = back, packageImage = package, packageNameText = name, containsPanelParent = contents, vfxSparks = twinkle.Need<EffectHandler>(),
            buttonsLayoutGroup = keys, defaultBuyButtonPrefab = BuyKeys.Price, overridenBuyButtonPrefabs = new(filmKeys),
            buyNPackageButtonPrefab = BuyKeys.Several, limitedAdsBuyPackageButtonPrefab = BuyKeys.FewFilms, shouldHideLimitedAdsButtonOnNPackageButton = true,
        };
    }

    public PackageUiPanel Panel { get; }

    public float Letters { init => name.LetterSize = value; }
    public Rect PictureAt { init => picture.Rect = value; }
    public Rect NameAt { init => name.Rect = value; }
    public Rect ContentsAt { init => contents.Rect = value; }
    public Rect KeysAt { init => keys.Rect = value; }
}
