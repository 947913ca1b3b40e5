namespace Engine;

/// <summary>Where particles are born, and which way they fly.</summary>
public enum ParticleShape
{
    /// <summary>At the node, along its forward.</summary>
    Point,

    /// <summary>From a disc across the node's forward, spread by the angle.</summary>
    Cone,

    /// <summary>The same, but upwards, whichever way the node looks.</summary>
    Fountain,

    /// <summary>From anywhere within the radius, outwards.</summary>
    Sphere,

    /// <summary>The upper half of a sphere.</summary>
    Dome,

    /// <summary>From the rim of a lying circle, outwards.</summary>
    Ring,

    /// <summary>From anywhere on a lying piece of a disc, outwards.</summary>
    Sector,
}

/// <summary>How the flat picture of a particle lies in the world.</summary>
public enum ParticleFacing
{
    Viewer,
    Ground,

    /// <summary>Stretched along its way, as sparks are.</summary>
    Flight,

    /// <summary>Turns over and over, as paper does.</summary>
    Tumbling,
}

/// <summary>
/// What one system of particles throws out. Lengths are metres at scale 1: the node's scale counts for all of them.
/// Values "over life" are evenly spaced from birth to death.
/// </summary>
public sealed record ParticleRecipe
{
    public Puff Picture { get; init; } = Puff.Smoke;
    public ParticleFacing Facing { get; init; }

    /// <summary>At the beginning of each round.</summary>
    public int Burst { get; init; }

    /// <summary>Each second.</summary>
    public float Rate { get; init; }

    /// <summary>For each metre that the node moves.</summary>
    public float RatePerMetre { get; init; }

    /// <summary>Alive at the same time.</summary>
    public int Most { get; init; } = 100;

    /// <summary>Seconds before the first one.</summary>
    public float Delay { get; init; }

    /// <summary>Seconds in which particles are born.</summary>
    public float Round { get; init; } = 1;

    public bool Loops { get; init; }

    public ParticleShape Shape { get; init; }

    /// <summary>Of the shape's middle, seen from the node.</summary>
    public Vector3 Offset { get; init; }

    public float Radius { get; init; }

    /// <summary>Half-angle of a cone or fountain, in degrees.</summary>
    public float Angle { get; init; }

    /// <summary>Of a ring or sector, in degrees from straight ahead round to the left: a turn by half of it brings its middle to the front.</summary>
    public float Arc { get; init; } = 360;

    /// <summary>Seconds.</summary>
    public Spread Life { get; init; } = 1;

    /// <summary>Metres a second, the way the shape says.</summary>
    public Spread Speed { get; init; }

    /// <summary>Half its width.</summary>
    public Spread Size { get; init; } = 0.5f;

    /// <summary>Degrees, of the picture.</summary>
    public Spread Turn { get; init; } = (0, 360);

    /// <summary>Degrees a second.</summary>
    public Spread Spin { get; init; }

    /// <summary>Metres a second in the world, for all of them: wind, rising heat.</summary>
    public Vector3 Drift { get; init; }

    /// <summary>Metres a second squared, downwards; below 0 they rise.</summary>
    public float Gravity { get; init; }

    /// <summary>Share of the speed lost in a second, roughly.</summary>
    public float Drag { get; init; }

    /// <summary>How far they swing to and fro on their way, in metres.</summary>
    public float Sway { get; init; }

    /// <summary>Seconds of flight that a stretched picture covers.</summary>
    public float Stretch { get; init; } = 0.05f;

    /// <summary>Drawn so many metres nearer to the viewer: fire burns in front of its own smoke.</summary>
    public float Nearer { get; init; }

    /// <summary>Height of a tumbling picture by its width.</summary>
    public float Slimness { get; init; } = 1;

    /// <summary>They stay with the node instead of the world.</summary>
    public bool Follows { get; init; }

    /// <summary>They go on while the game's time stands still.</summary>
    public bool UsesRealTime { get; init; }

    /// <summary>Above 1 they glow.</summary>
    public float Brightness { get; init; } = 1;

    /// <summary>Over life.</summary>
    public Colour[] Colours { get; init; } = [Colour.White];

    /// <summary>Each particle has one of these for life; empty = <see cref="Colours"/> alone.</summary>
    public Colour[] Kinds { get; init; } = [];

    /// <summary>Over life.</summary>
    public float[] Alphas { get; init; } = [1, 0];

    /// <summary>Factors over life.</summary>
    public float[] Sizes { get; init; } = [1];
}
