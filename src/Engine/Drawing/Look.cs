namespace Engine;

/// <summary>
/// What one copy of a model can change about its picture. Everything else is painted into the mesh, so that
/// all copies go to the graphics card together. A new look is the model as it was made.
/// </summary>
public record struct Look()
{
    /// <summary>Light along the edges, as strong as <see cref="RimPower"/> says.</summary>
    public Colour RimColour = Colour.White;
    public float RimPower;

    /// <summary>Whitens the whole body, as a hit does. From 0 to 1.</summary>
    public float Flash;

    /// <summary>Multiplied with every colour.</summary>
    public Colour Tint = Colour.White;

    /// <summary>Light that it sends out all over; black for none.</summary>
    public Colour Glow = new(0, 0, 0);

    /// <summary>Strength of the lamps and fires that are painted on it.</summary>
    public float Lamps = 1;

    public Cut Cut;

    /// <summary>Metres above the node.</summary>
    public float CutHeight;

    /// <summary>How far running bands (treads, coils) have moved on; 1 is one band.</summary>
    public float Shift;

    /// <summary>From 0 to 1, where no colour is left: locked things.</summary>
    public float Grey;

    /// <summary>Below 1 one sees through it.</summary>
    public float Alpha = 1;
}
