namespace Game;

public class FollowerPlayer : BaseUnit;
