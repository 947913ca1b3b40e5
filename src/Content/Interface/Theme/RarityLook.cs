namespace Content;

/// <summary>Colours of a rarity: frame, light behind the figure, glow.</summary>
public sealed record RarityLook(Colour Light, Colour Main, Colour Dark)
{
    private static readonly RarityLook[] looks =
    [
        new(0xDCE6EE, 0x9CAFC0, 0x62778A),
        new(0xB9F06A, 0x58BF36, 0x2F8022),
        new(0x86DBFF, 0x3398F0, 0x1B5FB2),
        new(0xDDA4FF, 0x9C4BE8, 0x6427A6),
        new(0xFF9A86, 0xEB3547, 0x9E1630),
        new(0xFFE66A, 0xFFA61E, 0xC26606),
        new(0xFFF3C4, 0xF25BC0, 0x6A39C8) { Rainbow = [0xFF6FA8, 0xFFB84A, 0xF7F06A, 0x66E08A, 0x4EC6FF, 0xB374FF] },
    ];

    /// <summary>In place of the plain colours of a frame.</summary>
    public Colour[]? Rainbow { get; init; }

    public PanelStyle Frame => frame ??= new PanelStyle(Light, Main, Dark) { Rainbow = Rainbow, Radius = 32, Gloss = 0, Rim = 0.75f };
    private PanelStyle? frame;

    /// <summary>The back of a card.</summary>
    public CardFrame CardFrame => cardFrame ??= new CardFrame($"Rarity{Array.IndexOf(looks, this) + 1}", this);
    private CardFrame? cardFrame;

    public static RarityLook Of(RarityType rarity) => looks[Math.Max(0, (int)rarity - (int)RarityType.Common)];
}
