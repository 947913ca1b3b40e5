namespace Game;

/// <summary>One lesson of a level.</summary>
public abstract class BaseState;
