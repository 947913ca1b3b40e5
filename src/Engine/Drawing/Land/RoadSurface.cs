namespace Engine;

/// <summary>What the roads of a land are made of.</summary>
public enum RoadSurface
{
    /// <summary>With pebbles and shallow dips.</summary>
    Earth,
    Cobbles,

    /// <summary>Boards that lie across the map.</summary>
    Planks,

    /// <summary>Trodden snow, or salt: soft waves and no pebbles.</summary>
    Packed,
}
