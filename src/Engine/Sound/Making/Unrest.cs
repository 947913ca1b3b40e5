namespace Engine;

/// <summary>An irregular wavering, as of fire, wind and things that roll: so many turns a second, and how deep they go, from 0 to 1.</summary>
public readonly record struct Unrest(double Rate, double Depth);
