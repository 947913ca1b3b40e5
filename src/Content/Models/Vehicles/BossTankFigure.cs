/*
 * Makes the boss tank in four skins, from whole to badly damaged, with its moves for idling, two
 * attacks and death. Build draws the hull, jaw and small turret, leaves the great turret and the
 * mortars to TurretShape, and lays cracks over the dome with Crack. The count of cracks darkens
 * the paint, takes away horns and adds glowing rifts. The skins share one skeleton, so the clips
 * fit them all; a clip sets only the bones it moves.
 */
using static Content.Paints;

namespace Content;

/// <summary>The boss of the meadows: a fortress on treads that fires whole volleys into the sky.</summary>
public static class BossTankFigure
{
    /// <summary>
    /// The order must match the pivots given to Rig.Of below, with the hull as bone 0.
    /// </summary>
    public const int Hull = 0, Turret = 1, Mortars = 2, Jaw = 3, Cupola = 4;

    /// <summary>The axis of the turret, where the mortars are hinged, and the axis of the small turret before them.</summary>
    public static readonly Vector3 TurretAt = new(0, 2.05f, -0.10f), MortarsAt = new(0, 2.95f, -0.75f), CupolaAt = new(0, 1.72f, 1.62f);

    /// <summary>Where the small turret's shots leave it, seen from its axis.</summary>
    public static readonly Vector3 CupolaMuzzle = new(0, 0.22f, 1.16f);

    /// <summary>
    /// Length of a tread plate, given to the figure as well as to the treads that are drawn, so
    /// that both agree.
    /// </summary>
    private const float Plate = 0.40f;

    /// <summary>
    /// The jaw's hinge lies above and behind the jaw, which makes it swing down and open. It must
    /// stay above Figure, whose initialiser reads it.
    /// </summary>
    private static readonly Vector3 jaw = new(0, 1.35f, 2.10f);

    public static readonly Figure Figure = new("Enemies/BossTank", Rig.Of(TurretAt, MortarsAt, jaw, CupolaAt) with { Size = 1 },
        Skin("Enemies/BossTank", 0), Skin("Enemies/BossTank 2", 1), Skin("Enemies/BossTank 3", 2), Skin("Enemies/BossTank 4", 3))
    {
        Tread = Plate, Muzzle = new Vector3(0, 3.55f, -0.95f),
        Moves = new Moves
        {
            Lean = -0.6f,
            Body =
            [
                new Move(new Clip("Death", 1.6f, Die)) { On = "Death", Stays = true },
                new Move(new Clip("Volley", 0.35f, Volley)) { On = "Attack", Blend = 0.04f },
                new Move(new Clip("Bark", 0.4f, Bark)) { On = "TurretAttack", Blend = 0.04f },
                new Move(new Clip("Growl", 2.4f, Growl) { Loops = true }),
            ],
        },
    };

    /// <param name="cracks">from 0 to 3</param>
    private static Model Skin(string name, int cracks) => new(name, m => Build(m, cracks)) { Bones = 5 };

    private static void Growl(float phase, ref Pose pose)
    {
        // Six trembles fit into one loop. The number must stay whole for the loop to close without
        // a jolt.
        pose[Hull].At = new Vector3(0, 0.015f * Beat.Wave(phase * 6), 0);
        // The constant 5 shifts the swing to 0 to 10 degrees while the wave stays between -1 and
        // 1, so the jaw doesn't turn past its closed place.
        pose[Jaw].Turn = Beat.Lean(5 + 5 * Beat.Wave(phase));
    }

    private static void Volley(float phase, ref Pose pose)
    {
        // The factor 1 - phase puts the weight on the start and brings the kick to 0 at the end.
        // At a full kick the mortars would sink by 0.5, the hull by 0.08, and the jaw would open
        // 26 degrees.
        var kick = Beat.Arc(phase, 0, 1) * (1 - phase);
        pose[Mortars].At = new Vector3(0, -0.5f * kick, -0.1f * kick);
        pose[Hull].At = new Vector3(0, -0.08f * kick, 0);
        pose[Jaw].Turn = Beat.Lean(26 * kick);
    }

    private static void Bark(float phase, ref Pose pose)
    {
        // Same course as in Volley, but here the hull rocks and the jaw opens wider, while the
        // mortars keep still.
        var kick = Beat.Arc(phase, 0, 1) * (1 - phase);
        pose[Hull].Turn = Beat.Lean(-5 * kick);
        pose[Jaw].Turn = Beat.Lean(40 * kick);
    }

    private static void Die(float phase, ref Pose pose)
    {
        var sink = Beat.Ramp(phase, 0.1f, 0.9f);
        // The shaking fades to 0 at the end. That matters because the clip stays on its last pose:
        // the hull 0.22 lower and tilted, the turret askew, the mortars tipped and the jaw open by
        // 42 degrees.
        var shake = Beat.Wave(phase * 14) * (1 - phase);
        pose[Hull].At = new Vector3(0.05f * shake, -0.22f * sink, 0);
        pose[Hull].Turn = Beat.Lean(5 * sink, 0, 4 * sink + 2 * shake);
        pose[Turret].Turn = Beat.Lean(10 * sink, 24 * sink, -7 * sink);
        pose[Mortars].Turn = Beat.Lean(35 * sink);
        pose[Jaw].Turn = Beat.Lean(42 * sink);
    }

    private static void Build(MeshBuilder m, int cracks)
    {
        // Each step adds 13 percent of black, up to 39 percent on the last skin.
        Paint red = Red.Mix(Black, 0.13f * cracks).Shiny(0.4f), bone = White;
        m.On(Hull).Use(red).Box(new(0, 1.20f, 0), new(2.60f, 1.10f, 4.60f), 0.34f, 0.92f, 3)
            .Use(RedDark).Box(new(0, 1.72f, -1.70f), new(2.20f, 0.30f, 1.10f), 0.10f, smooth: 2)
            .Drum(new(0, 1.70f, -0.10f), 1.30f, 0.36f, sides: 24, bevel: 0.06f);
        for (var i = 0; i < 5; i++)
            m.Use(IronDark).Box(new(-0.80f + i * 0.40f, 1.88f, -1.70f), new(0.24f, 0.07f, 0.90f), 0.03f);
        foreach (var side in Both.Sides)
        {
            var x = side * 1.72f;
            Wheels.Tread(m, x, 5.20f, 1.36f, 0.94f, Plate, Gold);
            m.Use(red).Box(new(x, 1.50f, -0.05f), new(1.12f, 0.20f, 4.70f), 0.09f, smooth: 2)
                .Use(RedDark).Box(new(x, 1.42f, 2.36f), new(1.12f, 0.18f, 0.70f), 0.08f, smooth: 2, turn: new(34, 0, 0));
            // Skipping the first numbers takes horns away from the rear, as i = 0 is the rearmost.
            // The two sides lose them unevenly: with 3 cracks one side starts at 3 and keeps two
            // horns, the other starts at 3 / 2 = 1 and keeps four.
            for (var i = side > 0 ? cracks : cracks / 2; i < 5; i++)
                m.Use(bone).Lathe(new(x + side * 0.20f, 1.58f, -1.85f + i * 0.92f), [(0.17f, 0), (0.12f, 0.17f), (0, 0.42f)], 10, 0.01f, new(0, 0, -side * 22));
            m.Use(IronDark).Rod(new(side * 0.95f, 1.6f, -2.1f), new(side * 1.10f, 3.1f, -2.45f), 0.20f, 0.24f, 14)
                .Use(Gold).Rod(new(side * 1.085f, 2.95f, -2.41f), new(side * 1.105f, 3.15f, -2.46f), 0.27f, sides: 14)
                .Use(Black).Ball(new(side * 1.106f, 3.16f, -2.465f), new Vector3(0.18f, 0.02f, 0.18f), 1)
                .Use(Fire.Mix(Red, 0.2f)).Box(new(side * 0.62f, 1.62f, 2.20f), new(0.58f, 0.26f, 0.16f), 0.08f, smooth: 2, turn: new(-12, 0, side * 20))
                .Use(Black).Box(new(side * 0.62f, 1.66f, 2.16f), new(0.76f, 0.42f, 0.14f), 0.10f, smooth: 2, turn: new(-12, 0, side * 20));
        }
        m.Use(Black).Box(new(0, 1.08f, 2.16f), new(1.90f, 0.50f, 0.30f), 0.10f);
        // Seven upper teeth, turned over to point down, belong to the hull. The six lower ones go
        // on Jaw, shifted by half the spacing of 0.26 so that they fit between them; when shut,
        // the rows overlap from 1.09 to 1.19.
        for (var i = 0; i < 7; i++)
            m.Use(bone).Lathe(new(-0.78f + i * 0.26f, 1.36f, 2.32f), [(0.12f, 0), (0, 0.27f)], 8, 0.01f, new(180, 0, 0));
        m.On(Jaw).Use(RedDark.Mix(Red, 0.4f)).Box(new(0, 0.80f, 2.32f), new(2.10f, 0.34f, 0.56f), 0.12f, smooth: 2);
        for (var i = 0; i < 6; i++)
            m.Use(bone).Lathe(new(-0.65f + i * 0.26f, 0.94f, 2.46f), [(0.11f, 0), (0, 0.25f)], 8);
        // The barrel is drawn to CupolaAt + CupolaMuzzle, so the shots leave from its end even if
        // either point is moved.
        m.On(Cupola).Use(red).Lathe(CupolaAt, [(0, 0), (0.46f, 0.02f), (0.48f, 0.14f), (0.36f, 0.36f), (0, 0.46f)], 18, 0.04f)
            .Use(Iron).Rod(CupolaAt + new Vector3(0, 0.22f, 0.30f), CupolaAt + CupolaMuzzle, 0.12f, sides: 12)
            .Use(Gold).Rod(CupolaAt + new Vector3(0, 0.22f, 0.92f), CupolaAt + CupolaMuzzle, 0.18f, sides: 12, bevel: 0.04f)
            .Use(Black).Ball(CupolaAt + CupolaMuzzle, new Vector3(0.12f, 0.12f, 0.02f), 1);
        TurretShape(m, red, bone);
        // The skins have 0, 2, 4 and 6 cracks. Places depend on i alone, so a worse skin keeps the
        // cracks of the one before and adds two. A step of 2.2 radians spreads them: the fourth,
        // at 7.2, comes round to about 0.32 beyond the first.
        for (var i = 0; i < 2 * cracks; i++)
            Crack(m, 0.6f + i * 2.2f);
        m.Shade(fine: 0.6f);
    }

    /// <summary>Down the dome of the turret, from its top to its rim.</summary>
    private static void Crack(MeshBuilder m, float around)
    {
        // Points just outside the profile that TurretShape gives the dome. If that profile
        // changes, these must follow, or the cracks sink in or float.
        ReadOnlySpan<(float Radius, float Height)> dome = [(0.50f, 1.11f), (0.82f, 0.99f), (1.07f, 0.84f), (1.19f, 0.56f), (1.29f, 0.30f)];
        Span<Vector3> way = stackalloc Vector3[dome.Length];
        for (var i = 0; i < way.Length; i++)
        {
            // Swings 0.13 radians to either side in turn, which makes the line jagged.
            var (sine, cosine) = MathF.SinCos(around + (i % 2 == 0 ? -0.13f : 0.13f));
            way[i] = TurretAt + new Vector3(sine * dome[i].Radius, dome[i].Height, cosine * dome[i].Radius);
        }
        // Chooses the bone itself, because TurretShape leaves the builder on Mortars.
        m.On(Turret).Use(Black).Tube(way, 0.11f, 6, 0.5f);
        // The same points are raised and used again for the glow. Its radius of 0.08 plus the
        // shift of 0.05 reaches 0.13, above the black tube's 0.11, so the glow shows within a dark
        // edge.
        for (var i = 0; i < way.Length; i++)
            way[i].Y += 0.05f;
        m.Use(Fire.Lit(1.4f)).Tube(way, 0.08f, 6, 0.4f);
    }

    private static void TurretShape(MeshBuilder m, Paint red, Paint bone)
    {
        m.On(Turret).Use(red).Lathe(TurretAt, [(0, 0), (1.16f, 0.02f), (1.28f, 0.30f), (1.06f, 0.84f), (0.56f, 1.08f), (0, 1.14f)], 24, 0.08f)
            .Use(Gold).Lathe(TurretAt + new Vector3(0, 0.20f, 0), [(1.22f, 0), (1.33f, 0.03f), (1.33f, 0.17f), (1.22f, 0.20f)], 24, 0.02f)
            .Slab(TurretAt + new Vector3(0, 1.06f, 0.42f), MeshBuilder.Star(0.46f), 0.14f, 0.04f, new(-66, 0, 0));
        foreach (var side in Both.Sides)
        {
            m.Use(bone)
                .Tube([new(side * 1.10f, 2.60f, 0.30f), new(side * 1.62f, 2.72f, 0.36f), new(side * 1.92f, 3.06f, 0.44f), new(side * 1.96f, 3.52f, 0.56f)],
                    0.25f, 10, 0.08f).Use(Iron).Rod(new(side * 0.44f, 2.46f, 0.90f), new(side * 0.44f, 2.50f, 2.50f), 0.19f, 0.17f, 14)
                .Use(IronDark).Rod(new(side * 0.44f, 2.50f, 2.32f), new(side * 0.44f, 2.51f, 2.80f), 0.27f, sides: 14, bevel: 0.06f)
                .Use(Black).Ball(new(side * 0.44f, 2.51f, 2.805f), new Vector3(0.18f, 0.18f, 0.02f), 1)
                .Use(Gold).Rod(new(side * 0.44f, 2.48f, 1.50f), new(side * 0.44f, 2.48f, 1.70f), 0.225f, sides: 14);
        }
        m.On(Mortars);
        foreach (var x in (ReadOnlySpan<float>)[-0.52f, 0, 0.52f])
        {
            // The barrels lean back 12 degrees. The shell's place, 0.60 up and 0.13 back, follows
            // that lean and rests it on the bottom of the bore; a new angle needs a new place, and
            // a new muzzle in Figure.
            m.Use(Iron)
                .Lathe(new(x, 2.62f, -0.75f), [(0, 0), (0.20f, 0), (0.24f, 0.60f), (0.29f, 0.64f), (0.29f, 0.86f), (0.19f, 0.86f), (0.17f, 0.60f), (0, 0.58f)],
                    14, 0.03f, new(-12, 0, 0))
                .Use(Orange.Lit(0.4f)).Lathe(new(x, 3.22f, -0.88f), [(0.15f, 0), (0.12f, 0.13f), (0, 0.24f)], 10, 0.01f, new(-12, 0, 0));
        }
    }
}
