namespace Content;

/// <summary>A package for sale. A press on it, or on its small key, opens a larger view. Gifts lie, the others stand.</summary>
public sealed class PackageCard : PackageUiPanel
{
    private PackagePreview? preview;

    public PackageCard(PackageObject package) : base(package, CommonObjectsData.GetPackageData(package.packageType), isNarrow: true)
    {
        Components.Add(ShowHideAnimation);
        Components.Add(new Shaped(LayOut));
        Children.Add(LookButton);
        LookButton.Node.Order = 0; // below the keys
        Children.Add(InfoButton);
        if (package.packageInfo.packLabelInfo?.multiplayerText is { Length: > 0 } times)
            Children.Add(new PraiseTag(times, Look));
        LookButton.OnClick += _ => OpenPreview();
        InfoButton.OnClick += _ => OpenPreview();
    }

    public BaseAnimation ShowHideAnimation { get; } = Appearing.Grow();

    public CustomButton LookButton { get; } = new() { Name = "Look", Rect = new Rect(), Components = { new MouseGlow(44) } };

    public CustomButton InfoButton { get; } = new IconButton(Icons.Info, Panels.Cream, 76) { Rect = new Rect(76, 76) { At = Spot.TopRight, X = -16, Y = -88 } };

    public bool IsLying => Package.packageInfo.isSpecial && AbTestController.IsSeparatedShopPacks;

    /// <summary>In the shape that the window has now.</summary>
    public static (float Width, float Height) SizeOf(bool isLying) =>
        (isLying, ShopMenuWindow.IsRoomy) switch { (true, false) => (1004, 330), (true, true) => (1004, 440), (false, false) => (490, 660), _ => (490, 1140) };

    public void Show() => ShowHideAnimation.Show();

    /// <summary>Above all windows.</summary>
    private void OpenPreview()
    {
        if (preview.Exists())
            return;
        preview = PackagePreview.Open(Package);
        preview.OnBuyClicked += (_, count, isByLimitedAds) => Buy(count, isByLimitedAds);
    }

    private void LayOut(bool isWide)
    {
        var isRoomy = ShopMenuWindow.IsRoomy;
        (Rect.Width, Rect.Height) = SizeOf(IsLying);
        Contents.Node.IsOn = isRoomy && !IsLying;
        if (IsLying)
            Lie(isRoomy ? 350 : 290);
        else
            Stand(isRoomy ? 450 : 350);
    }

    private void Lie(float pictureSide)
    {
        Picture.Rect = new Rect(pictureSide, pictureSide) { At = Spot.Left, X = 40 };
        (Title.LetterSize, Title.Rect) = (54, new Rect(Length.Full - 510, 90) { At = Spot.Right, X = -110, Y = 74 });
        (KeysAt.Width, KeysAt.At, KeysAt.X, KeysAt.Y) = (Length.Full - 510, Spot.Right, -110, -59);
    }

    private void Stand(float pictureSide)
    {
        Picture.Rect = new Rect(pictureSide, pictureSide) { At = Spot.Top, Y = -80 };
        (Title.LetterSize, Title.Rect) = (44, new Rect(Length.Full - 50, 62) { At = Spot.Top, Y = -20 });
        (Promise.LetterSize, Promise.Rect) = (34, new Rect(Length.Full - 40, 50) { At = Spot.Bottom, Y = 190 });
        Contents.Rect = new Rect(Length.Full - 44, 366) { At = Spot.Bottom, Y = 250 };
        (KeysAt.Width, KeysAt.Y, FreeIn.Rect.Y) = (Length.Full - 44, 28, 146);
    }
}
