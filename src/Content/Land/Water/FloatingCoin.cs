namespace Content;

/// <summary>The squad already has what fell into the water. What it was bobs there a little longer, and then goes to its soldier's purse.</summary>
internal sealed class FloatingCoin : Component, IFrameStep
{
    private const float Seconds = 2.6f, LastSeconds = 0.4f, Wave = 0.07f, WavesASecond = 0.7f, Lean = 14, Flat = 70;

    private static readonly Dictionary<Model, Template<FloatingCoin>> templates = [];

    private float age;

    /// <summary>In its place, as it looked.</summary>
    public static void LeaveFor(Resource resource)
    {
        if (!App.IsDrawn || resource.model?.Get<ModelView>() is not { Model: var model })
            return;
        if (!templates.TryGetValue(model, out var template))
            templates[model] = template = new($"{model.Name}Afloat", () => new Node { Components = { new ModelView { Model = model }, new FloatingCoin() } });
        Pool.Take(template, resource.Node.Position with { Y = Terrain.WaterLevel });
    }

    void IFrameStep.FrameStep()
    {
        age += Clock.FrameSeconds;
        var (sine, cosine) = MathF.SinCos(age * MathF.Tau * WavesASecond);
        Node.Position = Node.Position with { Y = Terrain.WaterLevel + Wave * sine };
        Node.LocalAngles = new Vector3(Flat + Lean * cosine, age * 40, Lean * sine);
        Node.LocalScale = new Vector3(Math.Clamp((Seconds - age) / LastSeconds, 0.01f, 1));
        if (age > Seconds)
            Pool.Return(Node);
    }

    protected override void Enable() => age = 0;
}
