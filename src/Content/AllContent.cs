namespace Content;

/// <summary>Everything authored for the game. Call it once, before the first scene.</summary>
public static class AllContent
{
    public static void Register()
    {
        LayerTable.Apply();
        Assets.AddFrom(typeof(AllContent).Assembly);
    }
}
