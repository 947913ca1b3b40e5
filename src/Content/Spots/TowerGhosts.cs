namespace Content;

/// <summary>Towers as they are seen before they stand, and in the menu.</summary>
internal static class TowerGhosts
{
    /// <summary>What ghosts are made of.</summary>
    public static readonly Look Light = new() { Cut = Cut.Hologram, Tint = 0x8FD4FF };

    /// <summary>One look for each star.</summary>
    public static UpgradedSkinComponent Skins(Figure figure, ModelView view)
    {
        var skins = new UpgradedSkinComponent { defaultSkin = SkinOf(0) };
        for (var star = 0; star < figure.Skins.Count; star++)
            skins.skinsByUpgradeInfo[star] = SkinOf(star);
        return skins;

        SkinsList SkinOf(int star) => new() { skins = { new SkinInfo { renderer = view, skinMesh = figure.Skins[star] } } };
    }

    public static Node Build(Figure figure)
    {
        var view = new ModelView { Model = figure.Model };
        var skins = Skins(figure, view);
        return new Node
        {
            Components = { view, new Animator { Figure = figure }, skins, new VisualObject { renderers = { view }, upgradedSkinComponent = skins } },
        };
    }
}
