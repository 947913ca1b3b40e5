namespace Game;

public sealed class CardsLoseWindowInfo : CardsEndLevelWindowInfo;
