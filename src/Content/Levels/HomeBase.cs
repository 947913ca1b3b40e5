namespace Content;

/// <summary>What the player defends.</summary>
public static class HomeBase
{
    private const float Health = 1000, HalfWidth = 2;

    public static readonly Template<InGameBase> Template = new("Camp/Base", static () =>
    {
        var figure = BaseFigure.Figure;
        var view = new ModelView { Model = figure.Model };
        var killCamera = new VirtualCamera { IsOn = false, Lens = 34 };
        var data = new UnitDataBehaviour { mainMesh = view, unitSize = HalfWidth };
        var collider = new BoxCollider(HalfWidth * 2, 3, 4) { Centre = new Vector3(0, 1.5f, 0) };
        return new Node
        {
            Layer = Layer.Defence,
            Components =
            {
                collider, data,
                new InGameBase
                {
                    unitDataBehaviour = data, collider = collider, baseKillCamera = killCamera,
                    healthSettings = new HealthSettings { healthPoints = Health, canHeal = false, canRespawn = false },
                },
            },
            Children =
            {
                new Node("Model") { Components = { view, new Animator { Figure = figure } } },
                new Node("KillCamera") { LocalPosition = new Vector3(9, 12, 17), LocalAngles = new Vector3(32, 208, 0), Components = { killCamera } },
            },
        };
    });
}
