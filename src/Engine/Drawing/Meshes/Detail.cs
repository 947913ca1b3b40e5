namespace Engine;

/// <summary>Which mesh of a model is drawn. The stage chooses; all are made from the fine one.</summary>
public enum Detail
{
    Fine,

    /// <summary>For crowds that are looked at closely.</summary>
    Good,

    /// <summary>For crowds on machines without a graphics card.</summary>
    Coarse,

    /// <summary>Only for the sun: it has no paint, and no trifles.</summary>
    Shadow,
}
