namespace Engine;

/// <summary>Lower ones are drawn first, whatever their distance.</summary>
public enum PuffLayer { Ground, Air, Above }
