namespace Content;

/// <summary>
/// Trees that somebody has put where soldiers walk: those that grow by themselves keep away from there. The squad goes round them, shots pass.
/// Never right below a road or a build spot in the picture, or the crown hides it.
/// </summary>
public static class LoneTrees
{
    public static readonly Template<Node>
        Oak = Of(Trees.Oak),
        DarkPine = Of(Trees.DarkPine),
        GoldenOak = Of(Trees.GoldenOak),
        OrangeMaple = Of(Trees.OrangeMaple),
        Apple = Of(Trees.Apple),
        Poplar = Of(Trees.Poplar),
        Cherry = Of(Trees.Cherry),
        PaleCherry = Of(Trees.PaleCherry),
        StonePine = Of(Trees.StonePine),
        SnowPine = Of(Trees.SnowPine),
        SnowPineBlue = Of(Trees.SnowPineBlue),
        Palm = Of(DesertPlants.Palm),
        Saguaro = Of(DesertPlants.Saguaro),
        Acacia = Of(DesertPlants.Acacia);

    private static Template<Node> Of(Model model) => Prop.Of($"Lone{model.Name.Split('/')[^1]}", new Vector3(0.5f, 1.6f, 0.5f), model, Layer.Rail)
        .Falling(layer: null);
}
