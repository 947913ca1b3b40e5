namespace Engine;

/// <summary>What a puff looks like. One shader draws them all, without any picture file.</summary>
public enum Puff
{
    /// <summary>A lumpy ball, lit by the sun.</summary>
    Smoke,

    /// <summary>A soft light that only adds.</summary>
    Glow,

    /// <summary>A streak with a bright head at its upper end.</summary>
    Tracer,

    /// <summary>A thin ring, as of a shock wave.</summary>
    Ring,

    /// <summary>White core, yellow, orange, red rim.</summary>
    Fire,

    /// <summary>A piece of a bolt, bright along its middle.</summary>
    Lightning,

    /// <summary>A soft spot: shade, scorched ground, foam.</summary>
    Blot,

    /// <summary>The ragged star of a muzzle flash.</summary>
    Muzzle,

    /// <summary>A marked circle: a strong rim round a faint disc.</summary>
    Circle,

    /// <summary>A health bar; its seed is the filled part.</summary>
    Bar,

    /// <summary>A four-pointed sparkle.</summary>
    Sparkle,

    /// <summary>A cross with round arms: healing.</summary>
    Plus,

    /// <summary>A small solid piece with a light and a dark side: splinters, paper, petals, leaves.</summary>
    Chip,

    /// <summary>A thin skin with a highlight: poison, water.</summary>
    Bubble,

    /// <summary>A crystal with six arms.</summary>
    Flake,

    /// <summary>An arrow head that points to its upper end: higher level, stronger.</summary>
    Arrow,

    /// <summary>An even band with soft sides: trails, ropes.</summary>
    Ribbon,

    /// <summary>A cell of the world's atlas of letters and signs; its seed is the number.</summary>
    Sheet,
}
