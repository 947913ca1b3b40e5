namespace Content;

/// <summary>What a newly built tower can do. Its further stars and the level of its card build on these values.</summary>
/// <param name="Damage">of each shot; of each soldier's, for a barrack</param>
/// <param name="BlindRadius">nearer enemies are not shot at</param>
/// <param name="HalfAngle">degrees to either side</param>
public readonly record struct FirstStar(float Damage, float ShotsPerSecond, float Health, float Radius = 0, float BlindRadius = 0, float HalfAngle = 180);
