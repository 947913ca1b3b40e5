namespace Content;

/// <summary>Places that sell traps, again and again. They stand where the trap will lie.</summary>
public static class TrapSpots
{
    private static readonly PricesAndStackAmounts[] prices = [new(50, 5), new(80, 8), new(120, 12)];

    private static readonly Template<VisualObject> mine = new("Ghosts/Mine", static () =>
    {
        var view = new ModelView { Model = TrapFigures.Mine };
        return new Node { Components = { view, new VisualObject { renderers = { view } } } };
    });

    private static readonly Template<HologramController> mineToCome = new("Ghosts/MineToCome", static () => new Node
    {
        Components = { new HologramController { visualObjectPrefab = mine, hologramMaterial = TowerGhosts.Light, endYPoint = TrapFigures.Mine.Bounds.High.Y } },
    });

    public static readonly Template<OneTimeDefenceUnit> MineField = new("Spots/MineField", static () =>
    {
        var field = Mines.Field.Build();
        return Sell(new MineFieldDefenceUnit { mineField = field.Need<MineField>(), hologramControllerPrefab = mineToCome }, field);
    });

    public static readonly Template<OneTimeDefenceUnit>
        Wire = Sell("Wire", Traps.Wire, TrapFigures.Wire.Model),
        Swamp = Sell("Swamp", Traps.Swamp, TrapFigures.Swamp),
        Tripwire = Sell("Tripwire", Traps.Tripwire, TrapFigures.Tripwire),
        Web = Sell("Web", Traps.Web, TrapFigures.Web.Model),
        BombTrigger = Sell("BombTrigger", Traps.BombTrigger, TrapFigures.BombTrigger);

    /// <summary>A new one for each purchase.</summary>
    private static Template<OneTimeDefenceUnit> Sell(string name, ITemplate<BaseObstacle> trap, Model model)
    {
        var ghost = new Template<VisualObject>($"Ghosts/{name}", () =>
        {
            var view = new ModelView { Model = model };
            return new Node { Components = { view, new VisualObject { renderers = { view } } } };
        });
        return new($"Spots/{name}", () =>
        {
            var hologram = new HologramController { visualObjectPrefab = ghost, hologramMaterial = TowerGhosts.Light, endYPoint = model.Bounds.High.Y };
            var spot = new BaseObstacleDefenceUnit { obstacleTemplate = trap, hologramController = hologram };
            return Sell(spot, new Node("Ghost") { Components = { hologram } });
        });
    }

    private static Node Sell(OneTimeDefenceUnit spot, Node trap)
    {
        var circle = Payment.Ring();
        (spot.pricesInfo, spot.shouldUseShowZone, spot.zoneCircle) = (prices, true, circle);
        var node = new Node { Components = { spot }, Children = { trap, Beckoning.Over(1.6f, MarkerModels.GreenDown, () => spot.CanBePaid(out _)) } };
        Payment.Equip(spot, node, new PriceSign(new Vector3(0, 0.5f, -1.9f), circle), circle);
        return node;
    }
}
