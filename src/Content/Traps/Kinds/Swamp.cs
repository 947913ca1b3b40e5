using static Content.Paints;

namespace Content;

public static partial class Traps
{
    private const float SwampRadius = 1.6f;

    /// <summary>Mud with bubbles and reeds.</summary>
    public static readonly Model SwampLook = new("Traps/Swamp", static m =>
    {
        m.Use(0x5B4A2C).Lathe(Vector3.Zero, [(1.74f, 0), (1.62f, 0.09f), (1.35f, 0.05f), (0, 0.05f)], 26, 0.01f)
            .Use(0x6F6A2E).Lathe(Vector3.Zero, [(1.2f, 0.05f), (1.1f, 0.07f), (0, 0.07f)], 22, 0.005f);
        for (var i = 0; i < 9; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * 2.4f);
            var radius = 0.25f + i * 0.1f;
            m.Use(0x8C8A44).Ball(new(sine * radius, 0.07f, cosine * radius), new Vector3(0.09f + i % 3 * 0.04f, 0.07f, 0.09f + i % 3 * 0.04f));
        }
        for (var i = 0; i < 10; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 10 + i % 3 * 0.2f);
            var foot = new Vector3(sine * 1.6f, 0.04f, cosine * 1.6f);
            m.Use(Leaf).Rod(foot, foot + new Vector3(sine * 0.1f, 0.42f + i % 3 * 0.12f, cosine * 0.1f), 0.035f, 0.01f, sides: 5);
        }
        m.Shade();
    });

    public static readonly Template<SwampObstacle> Swamp = new("Traps/Swamp", static () => Wear(
        new SwampObstacle { health = 500, damageBySecond = 5, fireRateCoefficient = 0.5f, speedValueCoefficient = 0.35f },
        Layer.UnitZone, new SphereCollider(SwampRadius),
        new Node("Model") { Components = { new ModelView { Model = SwampLook } } }));

    public static readonly Template<OneTimeDefenceUnit> SwampSpot = Sell("Swamp", Swamp, SwampLook);
}
