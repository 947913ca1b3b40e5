namespace Gallery;

internal static partial class Trials
{
    private static (Node, Action) MapTransitions()
    {
        var isFromMap = false;
        return (new Node("Nothing"), () => SceneLoader.Instance.LoadMapDebug(isFromMap = !isFromMap));
    }

    private static (Node, Action) Cover()
    {
        var stripes = new List<BaseAnimation>();
        var cover = new Node("Cover") { Rect = new Rect() };
        for (var i = 0; i < 6; i++)
        {
            var slide = Appearing.Slide(new Vector2(i % 2 == 0 ? -1100 : 1100, 0), i * 0.04f);
            stripes.Add(slide);
            cover.Children.Add(new Panel(Panels.Orange with { Radius = 0 })
            {
                Rect = new Rect(Length.Full, 330) { At = Spot.Top, Y = -i * 318 }, Components = { slide },
            });
        }
        var transition = new Transition { animations = stripes };
        var behind = new Image(Icons.Home) { Rect = new Rect(400, 400) };
        return (new Node("Screen") { Rect = new Rect(), Components = { transition }, Children = { behind, cover } }, () =>
            transition.Play(() => behind.Picture = behind.Picture == Icons.Home ? Icons.Battle : Icons.Home));
    }

    private static (Node, Action) Power()
    {
        var menu = new Node("Menu") { Rect = new Rect() };
        return (menu, () => CombatPowerInfoPopUp.Template.Create(menu).Show());
    }

    private static (Node, Action) Complete()
    {
        var place = new Node("Level") { Rect = new Rect() };
        return (place, () =>
        {
            var next = new TextButton("Next level") { Rect = new Rect(460, 130) { At = Spot.Bottom, Y = 10 } };
            var frame = new WindowFrame("Level complete", 700) { Children = { new Image(Icons.Trophy) { Rect = new Rect(260, 260) { Y = 60 } }, next } };
            var window = new LevelCompleteWindow { closeButton = frame.Close!.Button, nextLevelButton = next.Button };
            place.Children.Add(new PopUp(window, frame));
            window.Show(new BaseWindowInfo());
        });
    }
}
