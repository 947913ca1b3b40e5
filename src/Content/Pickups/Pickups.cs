namespace Content;

/// <summary>What enemies and chests leave behind.</summary>
public static class Pickups
{
    public static readonly Template<Resource>
        Steel = Of("Steel", PickupModels.SteelBars), Money = Of("Money", PickupModels.Coin), Gold = Of("Gold", PickupModels.GoldBars);

    private static Template<Resource> Of(string name, Model model) => new($"Pickups/{name}", () =>
    {
        var body = new Body { Drag = 1, SpinDrag = 1, HasGravity = true, Turns = Axes.All };
        return new Node
        {
            Layer = Layer.Pickup,
            Components = { body, new SphereCollider(0.15f) { Centre = new Vector3(0, 0.15f, 0) }, new Resource { mainRigidbody = body }, new ModelView { Model = model } },
        };
    });
}
