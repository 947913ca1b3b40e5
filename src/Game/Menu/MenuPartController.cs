namespace Game;

/// <summary>One part of the menu: shop, squad, game or towers.</summary>
public abstract partial class MenuPartController : Component;
