namespace Content;

/// <summary>What flies from a prize into its balance.</summary>
public static class FlyingPieces
{
    public static readonly Template<Node>
        Money = Of(Icons.Money), Steel = Of(Icons.Steel), Gold = Of(Icons.Gold), RankPoint = Of(Icons.RankPoint), Ticket = Of(Icons.Ticket);

    private static Template<Node> Of(Icon icon) => new(icon.Name.Replace("Icons", "Flying"), () => new Image(icon) { Rect = new Rect(84, 84) });
}
