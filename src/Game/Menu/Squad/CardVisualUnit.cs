namespace Game;

public class CardVisualUnit : Component;
