namespace Engine;

/// <summary>The world's axes, singly or together.</summary>
[Flags]
public enum Axes : byte { None = 0, X = 1, Y = 2, Z = 4, All = 7 }
