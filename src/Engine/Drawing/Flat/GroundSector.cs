using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// A part of a ring on the ground round its node, open towards the node's forward direction: a field of fire. All lengths in metres, angles in degrees.
/// </summary>
public sealed class GroundSector : Component
{
    /// <summary>As sector.vert.glsl takes it.</summary>
    [StructLayout(LayoutKind.Sequential)]
    internal struct Quad
    {
        public Vector3 Middle;
        public float Yaw;
        public float Radius, LeastRadius, Blur, IsOverAll;
        public float HalfAngle, LeastHalfAngle, Unused1, Unused2;
        public Vector4 Light;
    }

    private static readonly List<GroundSector> all = [];

    static GroundSector() => App.AtReset(all.Clear);

    public float Radius { get; set; } = 4;

    /// <summary>Nearer than this nothing is drawn.</summary>
    public float LeastRadius { get; set; }

    /// <summary>Width of the soft outer edge.</summary>
    public float Blur { get; set; } = 0.5f;

    /// <summary>To either side; 180 is the whole ring.</summary>
    public float HalfAngle { get; set; } = 180;

    /// <summary>Cuts its middle out, so that only a band at each side is left.</summary>
    public float LeastHalfAngle { get; set; }

    /// <summary>Of the whole picture; 0 is nothing.</summary>
    public float Scale { get; set; } = 1;

    public Colour Colour { get; set; } = new(1, 1, 1, 0.2f);

    /// <summary>Seen through whatever stands before it.</summary>
    public bool IsOverAll { get; set; }

    protected override void Enable() => all.Add(this);

    protected override void Disable() => all.Remove(this);

    internal override void LeaveWorld() => all.Remove(this);

    internal static void AddTo(List<Quad> quads, uint layers)
    {
        foreach (var sector in all)
        {
            if ((layers & 1u << sector.Node.Layer) != 0 && sector is { Scale: > 0, Colour.Alpha: > 0 })
                quads.Add(sector.Describe());
        }
    }

    private Quad Describe()
    {
        var forward = Node.Forward;
        return new Quad
        {
            Middle = Node.Position,
            Yaw = MathF.Atan2(forward.X, forward.Z),
            Radius = Radius * Scale,
            LeastRadius = LeastRadius * Scale,
            Blur = MathF.Max(Blur * Scale, 0.01f),
            IsOverAll = IsOverAll ? 1 : 0,
            HalfAngle = float.DegreesToRadians(HalfAngle),
            LeastHalfAngle = float.DegreesToRadians(LeastHalfAngle),
            Light = Puffs.Lit(Colour, 1),
        };
    }
}
