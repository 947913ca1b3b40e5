namespace Game;

/// <summary>The player defends his base for the first time.</summary>
public sealed class DefendFirstWaveState : BaseState;
