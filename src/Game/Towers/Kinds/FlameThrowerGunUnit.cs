namespace Game;

public class FlameThrowerGunUnit : AngledTower;
