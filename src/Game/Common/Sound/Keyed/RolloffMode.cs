namespace Game;

public enum RolloffMode { Logarithmic, Linear, Custom }
