using static Content.Paints;

namespace Content;

/// <summary>Snow that is not only snow.</summary>
public static class Ambushes
{
    private static readonly Model mound = new("Hazards/Mound", ShapeMound);

    private static void ShapeMound(MeshBuilder m)
    {
        m.Gradient = (0.86f, 1.05f);
        m.Use(0xF4F8FF).Lathe(Vector3.Zero, [(0.95f, 0), (0.86f, 0.34f), (0.62f, 0.78f), (0.34f, 1.12f), (0, 1.24f)], 14, 0.05f)
            .Ball(new Vector3(0.7f, 0.1f, 0.3f), new Vector3(0.4f, 0.24f, 0.36f), 2).Ball(new Vector3(-0.62f, 0.1f, 0.42f), new Vector3(0.46f, 0.3f, 0.34f), 2)
            .Use(Iron).Rod(new Vector3(0.16f, 0.98f, 0.2f), new Vector3(0.3f, 1.02f, 0.78f), 0.045f, sides: 7) // somebody's barrel
            .Use(Red).Ball(new Vector3(-0.06f, 1.2f, 0.02f), new Vector3(0.12f, 0.1f, 0.12f), 1).Shade();
    }

    /// <summary>A rifleman has dug himself in.</summary>
    public static readonly Template<SnowAmbush> Snow = new("Hazards/SnowAmbush", static () =>
    {
        const float Alarm = 3.2f;
        var checker = new TriggerCollisionChecker();
        var view = new Node("Mound") { Components = { new ModelView { Model = mound } } };
        return new Node
        {
            Components =
            {
                new SnowAmbush
                {
                    enemyToSpawn = Foes.Riflemen.Template, spawnEulerAngles = new Vector3(0, 180, 0), collisionChecker = checker, model = view,
                    explodeEffect = BreakEffects.SnowBurst,
                },
            },
            Children = { view, new Node("Alarm") { Layer = Layer.LeadZone, Components = { new SphereCollider(Alarm) { IsTrigger = true }, checker } } },
        };
    });
}
