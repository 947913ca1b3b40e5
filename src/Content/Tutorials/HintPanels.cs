namespace Content;

/// <summary>Lines below the row of waves that say what to do.</summary>
internal static class HintPanels
{
    private const float Height = 132;

    public static Node Lesson()
    {
        var (panel, text, pop) = Panel("Lesson");
        panel.Children[0].Components.Add(new Receding());
        panel.Components.Add(new LevelTutorialUiController { hintText = text, showHideTextAnimation = pop });
        return panel;
    }

    public static Node Gates()
    {
        var (panel, text, pop) = Panel("Gates");
        panel.Components.Add(new GatesTutorialUiController { hintText = text, backAnimation = pop, isAlwaysNeeded = true });
        return panel;
    }

    private static (Node Panel, Label Text, BaseAnimation Pop) Panel(string name)
    {
        var text = new Label("", Lettering.Key.At(44)) { Rect = new Rect(Length.Full - 56, Height - 16), Wraps = true };
        var pop = Appearing.Grow(seconds: 0.25f);
        return (new Node(name)
        {
            Rect = new Rect(View.Column.X - 160, Height) { At = Spot.Top, Y = -250 }, Components = { pop },
            Children = { new Panel(Panels.Dark with { Radius = 44 }) { Rect = new Rect { Pivot = Spot.Top }, Children = { text } } },
        }, text, pop);
    }
}
