namespace Engine;

/// <summary>Switches for its node and all below.</summary>
public sealed class Group : Piece
{
    public float Alpha { get; set; } = 1;

    /// <summary>Off, buttons below take presses and do nothing.</summary>
    public bool ButtonsWork { get; set; } = true;

    /// <summary>Off, presses go through to what lies behind. An alpha of 0 alone does not do that.</summary>
    public bool CatchesPresses { get; set; } = true;
}
