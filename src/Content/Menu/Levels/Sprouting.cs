namespace Content;

/// <summary>Lets a small world spring up as soon as its land is made, so that no picture has to wait for it.</summary>
internal sealed class Sprouting(DioramaLand land, Node world, LevelPreview preview) : Component
{
    private const float Seconds = 0.45f;

    protected override void Wake() => world.IsOn = !App.IsDrawn;

    /// <summary>Only now it is known whether the level is locked.</summary>
    protected override void Start()
    {
        if (App.IsDrawn)
            Run(Sprout(land.Prepare()));
    }

    private IEnumerator<Wait> Sprout(Task making)
    {
        if (!making.IsCompleted)
            yield return Wait.Until(() => making.IsCompleted);
        making.GetAwaiter().GetResult();
        Add(land.Rim, default, 0, 1);
        Add(land.Ground, default, 0, 1);
        foreach (var plant in land.Plants)
            Add(plant.Model, plant.At, plant.Yaw, plant.Scale);
        world.IsOn = true;
        world.LocalScale = Vector3.Zero;
        world.ScaleTo(1, Seconds).SetEase(Springs.Overshoot).SetClock(TweenClock.Real).LinkTo(world);
    }

    private void Add(Model model, Vector3 at, float yaw, float scale) => world.Children.Add(new Node(model.Name)
    {
        LocalPosition = at, LocalRotation = Turning.FromYaw(yaw), LocalScale = new Vector3(scale),
        Components = { new ModelView { Model = model, Look = preview.IsLocked ? Diorama.Closed : new Look() } },
    });
}
