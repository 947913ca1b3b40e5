namespace Content;

/// <summary>What lies over the world in every scene: the windows, the balances above them, and the way of touches to both.</summary>
public static class SceneInterface
{
    public static IEnumerable<Node> With(Node balances)
    {
        var windows = new Node("Windows") { Rect = new Rect() };
        var pointers = new Pointers();
        var manager = new WindowManager { windowsPrefabPaths = WindowTemplate.Paths, windowTransform = windows };
        return
        [
            new("Input") { Components = { pointers, new TouchManager { mainEventSystem = pointers }, new HapticsManager() } },
            new Canvas { Name = "Interface", Components = { manager }, Children = { windows, balances } },
        ];
    }
}
