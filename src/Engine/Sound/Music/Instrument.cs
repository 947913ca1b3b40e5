namespace Engine;

/// <summary>Makes the sound of one note from its pitch in hertz and the seconds it is held. A drum ignores both.</summary>
public delegate SoundEffect Instrument(double pitch, double seconds);
