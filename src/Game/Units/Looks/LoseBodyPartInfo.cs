namespace Game;

/// <summary>What breaks off at a share of health.</summary>
public sealed class LoseBodyPartInfo
{
    public float healthFactor;

    /// <summary>So many of the bones, drawn by chance; else all.</summary>
    public bool isRandom;
    public int randomCount = 1;
    public List<BodyPartBone> bones = [];

    /// <summary>The list is the same, too.</summary>
    public LoseBodyPartInfo ShallowCopy() => (LoseBodyPartInfo)MemberwiseClone();
}
