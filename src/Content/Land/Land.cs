namespace Content;

/// <summary>Lays the land of a level under its node. Without a window only what can be touched is there.</summary>
public sealed class Land(LandPlan plan) : Component
{
    private readonly List<Node> standing = [];

    public LandPlan Plan { get; } = plan;

    /// <summary>Plants and stones, if there is a window, and whatever people left there.</summary>
    public IReadOnlyList<Node> Standing => standing;

    protected override void Wake()
    {
        foreach (var thing in Plan.Things)
            Stand(Put(thing), Node);
        Node.Children.Add(Floor());
        Node.Children.Add(Rails.Build(Plan));
        if (App.IsDrawn)
            Show(Country.Of(Plan));
    }

    private void Show(Country country)
    {
        Lighting.Current = Plan.Biome.Light;
        var nature = new Node("Nature") { Components = { new GroundView(country.Ground) } };
        foreach (var plant in country.Plants)
        {
            Stand(new Node(plant.Model.Name)
            {
                LocalPosition = plant.At,
                LocalRotation = Turning.FromYaw(plant.Yaw),
                LocalScale = new Vector3(plant.Scale),
                Components = { new ModelView { Model = plant.Model } },
            }, nature);
        }
        foreach (var bridge in Bridges.Build(Plan, country.Terrain))
            nature.Children.Add(bridge);
        Node.Children.Add(nature);
        if (Plan.Weather is { } weather)
            Node.Children.Add(new Node("Weather") { Components = { new Weather(weather) } });
    }

    private void Stand(Node what, Node under)
    {
        standing.Add(what);
        under.Children.Add(what);
    }

    private Node Put(in Thing thing)
    {
        var node = thing.What.Build();
        node.LocalPosition = new Vector3(thing.X, Plan.HeightOf(thing), thing.Z);
        node.LocalRotation = Turning.FromYaw(thing.Yaw);
        node.LocalScale *= thing.Scale;
        return node;
    }

    /// <summary>Whatever anybody can reach is flat.</summary>
    private Node Floor()
    {
        const float Thick = 1;
        var length = Plan.Map.End + 60;
        return new Node("Floor")
        {
            Layer = Layer.Ground,
            LocalPosition = new Vector3(0, -Thick / 2, length / 2 - 25),
            Components = { new BoxCollider(60, Thick, length) },
        };
    }
}
