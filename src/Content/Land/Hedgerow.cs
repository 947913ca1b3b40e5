namespace Content;

/// <summary>Hedges, avenues and fences: the same thing again and again along a line. It leaves out whatever ground the fight needs.</summary>
public sealed record Hedgerow(Model What, float Step, params Vector2[] Points);
