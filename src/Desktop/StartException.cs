namespace Desktop;

/// <summary>Why the game cannot be played on this machine, in a sentence for the player.</summary>
public sealed class StartException(string message) : Exception(message);
