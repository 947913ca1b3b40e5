namespace Content;

/// <summary>
/// Trees that somebody has put where soldiers walk: those that grow by themselves keep away from there. Only the trunk is in the way.
/// Never right below a road or a build spot in the picture, or the crown hides it.
/// </summary>
public static class LoneTrees
{
    private static readonly Vector3 trunk = new(0.5f, 1.6f, 0.5f);

    public static readonly Template<Node>
        GoldenOak = Prop.Of("LoneGoldenOak", trunk, Trees.GoldenOak),
        RedMaple = Prop.Of("LoneRedMaple", trunk, Trees.RedMaple),
        Apple = Prop.Of("LoneApple", trunk, Trees.Apple),
        Poplar = Prop.Of("LonePoplar", trunk, Trees.Poplar),
        Cherry = Prop.Of("LoneCherry", trunk, Trees.Cherry),
        PaleCherry = Prop.Of("LonePaleCherry", trunk, Trees.PaleCherry),
        StonePine = Prop.Of("LoneStonePine", trunk, Trees.StonePine),
        SnowPine = Prop.Of("LoneSnowPine", trunk, Trees.SnowPine),
        SnowPineBlue = Prop.Of("LoneSnowPineBlue", trunk, Trees.SnowPineBlue),
        Palm = Prop.Of("LonePalm", trunk, DesertPlants.Palm),
        Saguaro = Prop.Of("LoneSaguaro", trunk, DesertPlants.Saguaro),
        Acacia = Prop.Of("LoneAcacia", trunk, DesertPlants.Acacia);
}
