namespace Game;

public class TriggerCollisionChecker : Component;
