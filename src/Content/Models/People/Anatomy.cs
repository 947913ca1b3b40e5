using static Content.Human;
using static Content.Paints;

namespace Content;

/// <summary>The body under all clothes: big head, big hands, big boots.</summary>
internal static class Anatomy
{
    private static readonly Paint mouth = 0x7A3A32, brow = 0x4A2E22;

    public static void Build(MeshBuilder m, Outfit outfit)
    {
        Trunk(m, outfit);
        foreach (var side in Both.Sides)
        {
            Leg(m, side, outfit);
            Arm(m, side, outfit);
        }
        Face(m, outfit.Skin, outfit.IsAngry);
    }

    private static void Trunk(MeshBuilder m, Outfit outfit)
    {
        var bulk = outfit.Bulk;
        m.On(Hips).Use(outfit.Trousers).Box(new Vector3(0, 0.50f, 0), new Vector3(0.48f * bulk, 0.20f, 0.36f), 0.09f, smooth: 2);
        m.On(Torso).Use(outfit.Shirt).Box(new Vector3(0, 0.77f, 0), new Vector3(0.54f * bulk, 0.48f, 0.39f * bulk), 0.14f, 1.08f, 2)
            .Use(Boot).Box(new Vector3(0, 0.57f, 0), new Vector3(0.53f * bulk, 0.08f, 0.41f), 0.03f)
            .Use(Gold).Box(new Vector3(0, 0.57f, 0.205f), new Vector3(0.11f, 0.09f, 0.03f), 0.01f)
            .Use(outfit.Shirt.Dark(0.2f)).Lathe(new Vector3(0, 0.97f, 0), [(0.22f, 0), (0.235f, 0.03f), (0.20f, 0.075f), (0.14f, 0.07f)], 14, 0.02f)
            .Use(outfit.Skin).Drum(new Vector3(0, 0.95f, 0), 0.12f, 0.14f);
    }

    private static void Leg(MeshBuilder m, int side, Outfit outfit)
    {
        var x = side * Hip.X;
        var thigh = side > 0 ? ThighR : ThighL;
        m.On(thigh).Use(outfit.Trousers).Capsule(new Vector3(x, 0.46f, 0), new Vector3(x, Knee.Y, 0), 0.125f, 0.108f);
        m.On(thigh + 1).Tube([new Vector3(x, Knee.Y, 0), new Vector3(x, 0.14f, 0)], 0.107f, 12);
        m.On(thigh + 2)
            .Use(outfit.Boots).Box(new Vector3(x, 0.10f, 0.05f), new Vector3(0.24f, 0.17f, 0.40f), 0.08f, smooth: 2)
            .Drum(new Vector3(x, 0.12f, -0.02f), 0.122f, 0.13f, 0.132f, 12, 0.02f)
            .Use(Black).Box(new Vector3(x, 0.025f, 0.05f), new Vector3(0.245f, 0.05f, 0.41f), 0.025f);
    }

    private static void Arm(MeshBuilder m, int side, Outfit outfit)
    {
        var upper = side > 0 ? UpperArmR : UpperArmL;
        Vector3 shoulder = Side(Shoulder), elbow = Side(Elbow), wrist = Side(Wrist);
        var sleeve = outfit.HasBareArms ? outfit.Skin : outfit.Shirt;
        m.On(upper).Use(sleeve).Capsule(shoulder, elbow, 0.115f, 0.092f);
        if (outfit.HasBareArms)
            m.Use(outfit.Shirt).Ball(shoulder, new Vector3(0.135f, 0.125f, 0.14f));
        m.On(upper + 1).Use(sleeve).Tube([elbow, Vector3.Lerp(elbow, wrist, 0.8f)], 0.091f, 12)
            .Use(outfit.HasBareArms ? Leather : outfit.Shirt.Dark(0.25f)).Drum(Vector3.Lerp(elbow, wrist, 0.88f), 0.098f, 0.07f, 0.104f, 12, 0.02f)
            .Use(outfit.Gloves ?? outfit.Skin).Ball(wrist, new Vector3(0.105f, 0.112f, 0.115f))
            .Ball(wrist + new Vector3(side * -0.05f, 0.015f, 0.09f), new Vector3(0.042f, 0.052f, 0.05f), 1);

        Vector3 Side(Vector3 right) => side > 0 ? right : Left(right);
    }

    private static void Face(MeshBuilder m, Paint skin, bool isAngry)
    {
        m.On(Head).Use(skin).Box(new Vector3(0, 1.30f, 0), new Vector3(0.57f, 0.50f, 0.53f), 0.22f, smooth: 3)
            .Use(skin.Mix(Red, 0.14f)).Ball(new Vector3(0, 1.245f, 0.275f), new Vector3(0.06f, 0.052f, 0.05f));
        foreach (var side in Both.Sides)
        {
            m.Use(skin).Ball(new Vector3(side * 0.29f, 1.28f, 0), new Vector3(0.05f, 0.08f, 0.07f), 1)
                .Use(White).Ball(new Vector3(side * 0.118f, 1.315f, 0.245f), new Vector3(0.080f, 0.092f, 0.032f))
                .Use(Black).Ball(new Vector3(side * 0.106f, 1.312f, 0.270f), new Vector3(0.046f, 0.060f, 0.018f), 1)
                .Use(brow)
                .Box(new Vector3(side * 0.118f, isAngry ? 1.388f : 1.412f, 0.255f), new Vector3(0.14f, 0.045f, 0.045f), 0.02f,
                    turn: new Vector3(0, 0, side * (isAngry ? 24 : -7)));
            m.Use(White.Lit(0.6f)).Ball(new Vector3(side * 0.106f + 0.018f, 1.335f, 0.285f), new Vector3(0.014f, 0.018f, 0.008f), 1)
                .Use(skin.Mix(Red, 0.3f)).Ball(new Vector3(side * 0.195f, 1.215f, 0.205f), new Vector3(0.055f, 0.04f, 0.024f), 2, new Vector3(0, side * 40, 0));
        }
        var corners = isAngry ? 1.125f : 1.16f;
        m.Use(mouth).Tube([new(-0.09f, corners, 0.235f), new(-0.04f, 1.143f, 0.256f), new(0.04f, 1.143f, 0.256f), new(0.09f, corners, 0.235f)], 0.016f, 5);
    }
}
