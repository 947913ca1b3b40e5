namespace Game;

/// <summary>Shows over a place what it costs, or what an advertisement gives there.</summary>
public abstract class BaseCurrencyPopup : Component;
