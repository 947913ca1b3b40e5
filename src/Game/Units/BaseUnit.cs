namespace Game;

public abstract class BaseUnit : Component;
