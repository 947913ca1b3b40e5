namespace Gallery;

/// <summary>Plays a sound again and again.</summary>
internal static class SoundStand
{
    private const float Silence = 0.6f;

    private static readonly TextStyle name = new(64, Colour.White) { Outline = 8, Drop = 4 };

    public static IEnumerable<Node> Around(Sound sound) => CanvasStand.Around(new Label(sound.Name, name) { Components = { new Player(sound) } });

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
