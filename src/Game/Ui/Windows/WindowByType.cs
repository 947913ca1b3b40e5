namespace Game;

/// <summary>Where the template of a window lies.</summary>
public readonly record struct WindowByType(string windowPath, WindowType windowType);
