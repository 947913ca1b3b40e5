namespace Game;

/// <summary>A small model of a level for the menu.</summary>
public class LevelPreview : Component;
