namespace Game;

public class OpenPackageView : Component;
