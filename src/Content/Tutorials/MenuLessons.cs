using Content.MetaTutorial;
using static Content.Prizes;

namespace Content;

/// <summary>The way of a new player through the menu: a package, a better soldier, a second one, and off again. Later the same for towers.</summary>
internal static class MenuLessons
{
    /// <summary>Of the soldiers, in the order in which they came.</summary>
    private const int First = 0, New = 1;

    private const float Darkness = 0.5f, Rim = 24;

    /// <summary>Steps that only lead somewhere are not saved: a new start begins in another part of the menu.</summary>
    public static MetaTutorialController Controller(out Node finger) => new()
    {
        ui = Finger(out finger),
        states =
        [
            new GoToMenuPartState(MenuPartType.Shop),
            new BuyPackageState(PackageType.Squad, PackageType.Regular) { isSavedState = true },
            new GoToMenuPartState(MenuPartType.Squad),
            new UpgradeCardState(First) { isSavedState = true },
            new GoToMenuPartState(MenuPartType.Squad),
            new EquipCardState(New) { isSavedState = true },
            new GoToMenuPartState(MenuPartType.Game),
            new PlayGameState { isSavedState = true },
            new TowerOpenWaitState(),
            new GoToMenuPartState(MenuPartType.Shop),
            new BuyTowerPackageState(PackageType.Tower, PackageType.Regular, [TowerCards(10, TowerUnitType.MachineGun), Money(100)]) { isSavedState = true },
            new GoToMenuPartState(MenuPartType.Towers),
            new TowerUpgradeState { isSavedState = true },
            new PackageTowerAbilityWaitState { isSavedState = true },
            new GoToMenuPartState(MenuPartType.Towers),
            new TowerSkillEquipState { isFinishedState = true },
        ],
    };

    private static MetaTutorialUiController Finger(out Node root)
    {
        var mask = OnCanvas("Bright");
        var hand = new TapHand();
        var fade = Appearing.Fade(seconds: 0.2f);
        hand.Rect.At = Spot.BottomLeft;
        hand.Rect.Own = Spot.Centre;
        var blockers = Enumerable.Range(0, 4).Select(static _ => OnCanvas("Blocker", new Image { CatchesPresses = true })).ToArray();
        var dark = new Group
        {
            Name = "Dark", Rect = new Rect(), Components = { fade },
            Children = { new Dimmer(Darkness) { Window = mask.Rect, Radius = 48, CatchesPresses = false, Children = { mask } }, hand },
        };
        var canvas = new Canvas { Order = 2, Name = "Finger" };
        foreach (var blocker in blockers)
            canvas.Children.Add(blocker);
        canvas.Children.Add(dark);
        var ui = new MetaTutorialUiController
        {
            canvas = canvas, blockedImages = blockers, maskImage = mask, addedSizeToMask = new(Rim), showHideBlackoutAnimations = { fade },
            fingerRectTransform = hand, fingerOffset = new(0.1f, -0.15f),
        };
        root = new Node("MenuLessons") { Components = { ui } };
        root.Children.Add(canvas);
        return ui;
    }

    /// <summary>Measured from the lower left corner.</summary>
    private static Node OnCanvas(string name, Component? component = null)
    {
        var node = new Node(name) { Rect = new Rect(0, 0) { At = Spot.BottomLeft, Own = Spot.Centre } };
        if (component is not null)
            node.Components.Add(component);
        return node;
    }
}
