namespace Game;

public class Resource : Component;
