namespace Game;

public abstract class BaseAnimation : Component;
