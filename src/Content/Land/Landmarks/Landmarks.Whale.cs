using static Content.Paints;

namespace Content;

public static partial class Landmarks
{
    private static readonly Model whale = new("Landmarks/WhaleBody", ShapeWhale);

    private static void ShapeWhale(MeshBuilder m)
    {
        Paint skin = ((Paint)0x3F78B4).Shiny(0.5f);
        m.Gradient = (0.8f, 1.08f);
        m.Use(skin).Ball(new Vector3(0, 0, 0.5f), new Vector3(1.35f, 1.0f, 2.0f), 4)
            .Ball(new Vector3(0, 0.02f, -1.2f), new Vector3(0.72f, 0.5f, 1.5f), 3)
            .Use(0xF2F6FA).Ball(new Vector3(0, -0.36f, 0.8f), new Vector3(1.2f, 0.72f, 1.78f), 3)
            .Use(skin.Dark(0.3f)).Ball(new Vector3(0, 0.96f, 0.5f), new Vector3(0.13f, 0.07f, 0.2f));
        foreach (var side in Both.Sides)
        {
            m.Use(skin.Dark(0.08f)).Ball(new Vector3(side * 0.62f, 0.36f, -2.9f), new Vector3(0.72f, 0.12f, 0.4f), 3, new Vector3(0, side * 28, side * 12))
                .Ball(new Vector3(side * 1.5f, -0.18f, 0.7f), new Vector3(0.62f, 0.1f, 0.32f), 3, new Vector3(0, side * 24, -side * 14))
                .Use(White).Ball(new Vector3(side * 1.13f, 0.16f, 1.5f), 0.15f).Use(Black).Ball(new Vector3(side * 1.23f, 0.18f, 1.56f), 0.09f);
        }
        m.Shade(onGround: false, strength: 0.4f);
    }

    private static readonly Template<EffectHandler> spout = Effect.Of("WhaleSpout", new ParticleRecipe
    {
        Picture = Puff.Blot, Loops = true, Round = 4, Rate = 34, Most = 160,
        Shape = ParticleShape.Fountain, Angle = 11, Offset = new Vector3(0, 0.95f, 0.5f),
        Life = (0.8f, 1.2f), Speed = (3.4f, 4.6f), Gravity = 7, Size = (0.07f, 0.15f), Colours = [0xFFFFFF, 0xD8F4FF], Alphas = [0.95f, 0.9f, 0],
    });

    /// <summary>Comes up to look at the battle. It needs three metres of open water.</summary>
    public static readonly Template<Node> Whale = new("Landmarks/Whale", static () =>
    {
        var body = Landmark.Part(whale, new Vector3(0, -0.55f, 0), new Moving { Bobs = new Vector3(0, 0.3f, 0), Rocks = new Vector3(5, 0, 2), Beat = 6 });
        body.Children.Add(spout.Alive());
        return new Node("Whale") { Children = { body } };
    });
}
