namespace Content;

/// <summary>Who comes in waves, and how: <c>12 * Riflemen</c></summary>
public abstract class Foe
{
    /// <summary>What a wave sends.</summary>
    public abstract ITemplate<BaseUnit> Unit { get; }

    /// <summary>What it is worth, in money.</summary>
    public virtual int Coins => 0;

    /// <summary>Seconds between two of them.</summary>
    public float Gap { get; init; } = 1;

    /// <summary>Seconds between two ranks of a formation.</summary>
    public virtual float RankGap => 1;

    /// <summary>Metres beside the lane, in turn. Without any, each chooses for himself, and so does who comes alone, unless there is only one.</summary>
    public float[] Sides { get; init; } = [];

    /// <summary>Walks in the midst of his column, wherever it names him.</summary>
    public bool IsEscorted { get; init; }

    /// <summary>Where it comes down it may still stand and fight when the next one comes, and they must not do so in one another.</summary>
    public bool NeedsRoom { get; init; }

    public static Party operator *(int count, Foe foe) => new(count, foe);
}
