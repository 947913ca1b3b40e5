namespace Engine;

/// <summary>What a program for models must know. Each combination is a program of its own, so that none does more than it must.</summary>
[Flags]
internal enum Solids
{
    Plain = 0,

    /// <summary>The wind bends them.</summary>
    Sways = 1,

    /// <summary>Copies with a <see cref="Look"/> of their own.</summary>
    Looks = 2,

    /// <summary>One copy each of many models.</summary>
    Singles = 4,
}
