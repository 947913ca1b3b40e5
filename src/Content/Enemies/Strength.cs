namespace Content;

/// <summary>What one kind of enemy can do and leaves behind, before its level makes it tougher.</summary>
/// <param name="Speed">a 50th of its metres a second</param>
/// <param name="Sight">metres</param>
/// <param name="Damage">of one hit</param>
/// <param name="Rate">attacks a second</param>
public readonly record struct Strength(float Health, float Speed, float Sight, float Damage, float Rate, int Steel, int Coins, int Gold = 0);
