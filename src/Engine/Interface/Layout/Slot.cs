namespace Engine;

/// <summary>The room that a row, column or grid gives to a child, from the parent's lower left corner.</summary>
internal readonly record struct Slot(Vector2 Corner, Vector2 Size, bool SetsWidth = false, bool SetsHeight = false);
