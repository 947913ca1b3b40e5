namespace Gallery;

internal static partial class Trials
{
    /// <summary>A sound that stops whatever its channel played, one that goes on beside it until it is stopped, and that of buttons.</summary>
    private static (Node, Action) Channels()
    {
        var first = new Speaker();
        var second = new Speaker();
        var buttons = new Speaker { Sound = Find("Cards/Dealt") };
        var player = new SoundManger
        {
            audioSource1 = first, audioSource2 = second, audioSourceButton = buttons,
            soundList =
            [
                new SoundInfo
                {
                    soundType = GameSoundType.ButtonPress, audioClip = Find("Cards/FlipMythic"), isRandomPitch = true, pitchRandomAmplitude = 0.4f,
                },
                new SoundInfo { soundType = GameSoundType.None, audioClip = Find("Cards/Lifted"), isSecondChenal = true, isLoop = true },
            ],
        };
        return (new Column
        {
            Gap = 50, Rect = new Rect(520, Length.Fit), Components = { first, second, buttons, player },
            Children =
            {
                new TextButton("First", Panels.Green) { Action = () => player.Play(GameSoundType.ButtonPress) },
                new TextButton("Second", Panels.Yellow) { Action = () => player.Play(GameSoundType.None) },
                new TextButton("Stop second", Panels.Purple) { Action = () => player.Stop(isSecondChenal: true) },
                new TextButton("Button", Panels.Blue) { Action = player.PlayButton },
            },
        }, () => player.Play(GameSoundType.ButtonPress));

        static Sound? Find(string name) => AudioLoader.LoadObject<Sound>($"{AudioLoader.CHUNK_PRE_PATH}{name}{AudioLoader.WAV_EXTENSION}");
    }

    /// <summary>They turn a star and draw it out. Without a touch screen two fingers come by themselves.</summary>
    private static (Node, Action) TwoFingers()
    {
        var star = new Image(Icons.Star) { Rect = new Rect(300, 300) };
        var stage = new Node("Stage") { Rect = new Rect(), Components = { new TwoFingersDragController(), new Fingers(star) }, Children = { star } };
        return (stage, () => stage.Need<Fingers>().Play());
    }

    /// <summary>A star follows the finger, and is larger under the mouse.</summary>
    private static (Node, Action) FollowedFinger()
    {
        var star = new Image(Icons.Star) { Rect = new Rect(220, 220) };
        var field = new CustomUiEventPanel { Rect = new Rect(), Components = { new Panel(Panels.Tray) { CatchesPresses = true } }, Children = { star } };
        field.OnPointerDownEvent += (_, touch) => Follow(touch.Position);
        field.OnPointerDragEvent += (_, touch) => Follow(touch.Position);
        field.OnPointerUpEvent += (_, _) => Follow(View.CanvasSize / 2);
        field.OnPointerEnterEvent += _ => star.Node.LocalScale = new Vector3(1.2f);
        field.OnPointerExitEvent += _ => star.Node.LocalScale = Vector3.One;
        return (field, () => Follow(View.CanvasSize * new Vector2(0.3f, 0.7f)));

        void Follow(Vector2 place) => star.Rect.MoveTo(place - View.CanvasSize / 2, 0.15f).SetId(star);
    }

    private sealed class Fingers(Image star) : Component, IFrameStep
    {
        private const int One = 21, Other = 22;
        private const float Seconds = 2.4f, Nearest = 180, Farthest = 420;

        private float left;

        public void Play()
        {
            left = Seconds;
            Touches.Press(One, PlaceOf(-1));
            Touches.Press(Other, PlaceOf(1));
        }

        void IFrameStep.FrameStep()
        {
            if (left <= 0)
                return;
            left -= Clock.RealFrameSeconds;
            Touches.Move(One, PlaceOf(-1));
            Touches.Move(Other, PlaceOf(1));
            if (left > 0)
                return;
            Touches.Release(One, PlaceOf(-1));
            Touches.Release(Other, PlaceOf(1));
        }

        protected override void Enable() => TwoFingersDragController.OnFingersDrag += Follow;

        protected override void Disable() => TwoFingersDragController.OnFingersDrag -= Follow;

        private void Follow(Vector2 one, Vector2 other)
        {
            var way = (other - one) * View.CanvasSize;
            star.Node.LocalAngles = new Vector3(0, 0, float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)));
            star.Node.LocalScale = new Vector3(way.Length() / (2 * Nearest));
        }

        private Vector2 PlaceOf(int side)
        {
            var share = 1 - left / Seconds;
            var (sine, cosine) = MathF.SinCos(share * MathF.PI);
            return View.CanvasSize / 2 + side * float.Lerp(Nearest, Farthest, share) * new Vector2(cosine, sine);
        }
    }
}
