namespace Content;

/// <summary>
/// What lies over the world in every scene: the windows, the balances above them, and the way of touches to both.
/// Windows stand in the upright column in the middle of the screen. What fills all of it lies in a <see cref="Rect.OverScreen"/>.
/// </summary>
public static class SceneInterface
{
    public static IEnumerable<Node> With(Node balances)
    {
        var windows = new Node("Windows") { Rect = new Rect(View.Column.X, Length.Full) };
        var pointers = new Pointers();
        var manager = new WindowManager { windowsPrefabPaths = WindowTemplate.Paths, windowTransform = windows };
        return
        [
            new("Input") { Components = { pointers, new TouchManager { mainEventSystem = pointers }, new HapticsManager() } },
            new Canvas
            {
                Name = "Interface", Components = { manager, new TabletCanvasScaler { tabletResolution = View.Column } },
                Children =
                {
                    windows,
                    new Node("Corners") { Rect = new Rect(), Components = { new SafeArea() }, Children = { balances } },
                    SavingTrouble.Sign(),
                },
            },
            .. DeveloperMode.IsOn ? (Node[])[DeveloperCanvas.Build()] : [],
        ];
    }
}
