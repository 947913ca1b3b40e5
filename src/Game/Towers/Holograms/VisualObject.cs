namespace Game;

public class VisualObject : Component;
