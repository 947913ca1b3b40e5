namespace Content;

/// <summary>Lays the land of a level under its node. Without a window only what can be touched is there.</summary>
public sealed class Land(LandPlan plan) : Component
{
    public LandPlan Plan { get; } = plan;

    protected override void Wake()
    {
        if (App.IsDrawn)
            Show(new Country(Plan));
    }

    private void Show(Country country)
    {
        Lighting.Current = Plan.Biome.Light;
        var nature = new Node("Nature") { Components = { new GroundView(country.Ground) } };
        foreach (var plant in country.Plants)
        {
            nature.Children.Add(new Node(plant.Model.Name)
            {
                LocalPosition = plant.At,
                LocalRotation = Turning.FromYaw(plant.Yaw),
                LocalScale = new Vector3(plant.Scale),
                Components = { new ModelView { Model = plant.Model } },
            });
        }
        Node.Children.Add(nature);
    }
}
