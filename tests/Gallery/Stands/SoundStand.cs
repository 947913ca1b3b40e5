namespace Gallery;

/// <summary>Plays a sound again and again, and shows what can be said of it without ears.</summary>
internal static class SoundStand
{
    private const float Silence = 0.6f;

    private static readonly TextStyle large = new(64, Colour.White) { Outline = 8, Drop = 4 }, small = new(40, Colour.White) { Outline = 6 };

    public static IEnumerable<Node> Around(Sound sound)
    {
        var picture = new SoundPicture(sound);
        return CanvasStand.Around(new Column
        {
            Rect = new Rect(Length.Full, Length.Fit), Gap = 40,
            Components = { new Player(sound) },
            Children =
            {
                new Label(sound.Name, large) { Rect = new Rect(Length.Full, Length.Fit) },
                new Label(picture.Facts, small) { Rect = new Rect(Length.Full, Length.Fit) },
                new Image(picture) { Rect = new Rect(Length.Fit, Length.Fit) },
            },
        });
    }

    private sealed class Player(Sound sound) : Component
    {
        protected override void Start() => Run(Play());

        private IEnumerator<Wait> Play()
        {
            while (true)
            {
                sound.Play();
                yield return Wait.Seconds(sound.Seconds + Silence);
            }
        }
    }
}
