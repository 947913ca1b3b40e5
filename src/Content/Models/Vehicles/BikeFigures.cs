/*
 * Makes the motorcycle: a body, a fork that steers, and two wheels that roll. The pivots of the
 * fork and the wheels serve both the skeleton in Frame and the shape in Build, so each part turns
 * about the point it is drawn around. Radius ties the wheels together: it sets the height of the
 * axles, the size of the tyres and the mudguard's centre, and it is what Rig.Roll is given to turn
 * them.
 */
using static Content.Paints;

namespace Content;

/// <summary>What one sits astride. The riders are figures of their own.</summary>
public static class BikeFigures
{
    public const int Body = 0, Fork = 1, FrontWheel = 2, RearWheel = 3;

    /// <summary>Where the driver and the gunner behind him have their feet.</summary>
    public static readonly Vector3 Driver = new(0, 0.42f, -0.10f), Gunner = new(0, 0.52f, -0.62f);

    private const float Radius = 0.36f;

    /// <summary>
    /// An axle at the height of Radius lets the tyre touch the ground at 0. These must stay above
    /// Motorcycle, whose initialiser calls Frame and reads them.
    /// </summary>
    private static readonly Vector3 fork = new(0, 0.95f, 0.56f), front = new(0, Radius, 0.82f), rear = new(0, Radius, -0.76f);

    public static readonly Figure Motorcycle = new("Enemies/Motorcycle", Frame(), new Model("Enemies/Motorcycle", Build) { Bones = 4 })
    {
        Moves = Rig.Always(Rig.Roll(Radius, FrontWheel, RearWheel), lean: 3),
    };

    /// <summary>The front wheel turns with the fork.</summary>
    private static Skeleton Frame() => new() { Bones = [new Bone(-1, Vector3.Zero), new Bone(Body, fork), new Bone(Fork, front), new Bone(Body, rear)] };

    private static void Build(MeshBuilder m)
    {
        var red = Red.Shiny(0.5f);
        m.On(Body)
            .Use(red).Box(new(0, 0.86f, 0.16f), new(0.40f, 0.34f, 0.72f), 0.15f, 0.9f, 3)
            .Box(new(0, 0.80f, -0.78f), new(0.36f, 0.14f, 0.66f), 0.06f, smooth: 2, turn: new(10, 0, 0))
            .Use(Leather).Box(new(0, 0.94f, -0.36f), new(0.36f, 0.15f, 0.74f), 0.07f, smooth: 2, turn: new(6, 0, 0))
            .Use(Iron).Box(new(0, 0.50f, 0), new(0.34f, 0.36f, 0.50f), 0.08f, smooth: 2).Rod(new(0, 0.60f, 0.10f), new(0, 0.36f, -0.74f), 0.06f)
            .Use(Gold).Slab(new(0, 1.05f, 0.16f), MeshBuilder.Star(0.12f), 0.04f, 0.01f, new(-90, 0, 0))
            .Use(Alarm.Lit(0.4f)).Box(new(0, 0.86f, -1.10f), new(0.20f, 0.08f, 0.05f), 0.02f);
        foreach (var side in Both.Sides)
        {
            m.Use(Steel).Tube([new(side * 0.20f, 0.46f, 0.20f), new(side * 0.25f, 0.36f, 0), new(side * 0.25f, 0.40f, -0.95f)], 0.065f, 8, 1.35f)
                .Use(Leather).Box(new(side * 0.30f, 0.70f, -0.78f), new(0.18f, 0.30f, 0.36f), 0.06f, smooth: 2);
        }
        // Lamp, handlebar, grips, mudguard and legs go on Fork, so they steer with it; the front
        // wheel is left to its own bone, since it also spins.
        m.On(Fork).Use(red).Box(new(0, 1.02f, 0.68f), new(0.34f, 0.30f, 0.14f), 0.06f, smooth: 2, turn: new(-18, 0, 0))
            .Use(Gold.Light().Lit(0.8f)).Ball(new(0, 1.00f, 0.76f), new Vector3(0.12f, 0.12f, 0.06f))
            .Use(Steel).Tube([new(-0.40f, 1.16f, 0.36f), new(-0.22f, 1.18f, 0.54f), new(0.22f, 1.18f, 0.54f), new(0.40f, 1.16f, 0.36f)], 0.035f, 6)
            .Use(Black).Rod(new(-0.40f, 1.16f, 0.36f), new(-0.46f, 1.15f, 0.24f), 0.05f).Rod(new(0.40f, 1.16f, 0.36f), new(0.46f, 1.15f, 0.24f), 0.05f)
            .Use(red).Cloth(8, 2, (u, v) =>
            {
                // The mudguard is an arc about the front axle. As u goes from 0 to 1 the angle
                // goes from -1 to 1 radian, about 57 degrees to either side of the top, and v
                // spreads it 0.13 to each side. At u = 0.5 it is at height 0.36 + 0.43 = 0.79,
                // which is 0.07 clear of the tyre.
                var (sine, cosine) = MathF.SinCos((u - 0.5f) * 2.0f);
                return new((v - 0.5f) * 0.26f, Radius + cosine * 0.43f, front.Z + sine * 0.43f);
            });
        // The legs end at the front axle, so their last point must follow the pivot named front.
        foreach (var side in Both.Sides)
            m.Use(Steel).Rod(new(side * 0.16f, 1.10f, 0.56f), new(side * 0.16f, Radius, 0.82f), 0.04f);
        Wheels.Tyre(m.On(FrontWheel), front, Radius, 0.20f, Gold);
        Wheels.Tyre(m.On(RearWheel), rear, Radius, 0.24f, Gold);
        m.Shade();
    }
}
