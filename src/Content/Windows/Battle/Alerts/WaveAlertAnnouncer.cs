namespace Content;

/// <summary>The mark of a road: grey while a wave is to come from there, lit and throbbing when it comes.</summary>
public sealed class WaveAlertAnnouncer : UiAlertAnnouncer
{
    private readonly Marker waiting, coming;
    private readonly BaseAnimation waitingFade = Appearing.Fade(), comingFade = Appearing.Fade();

    public WaveAlertAnnouncer() : this(new Marker(Icons.Battle, Panels.Grey), new Marker(Icons.Battle, Panels.Orange)) { }

    private WaveAlertAnnouncer(Marker waiting, Marker coming) : base(waiting, coming)
    {
        (this.waiting, this.coming) = (waiting, coming);
        foreach (var (marker, fade) in (ReadOnlySpan<(Marker, BaseAnimation)>)[(waiting, waitingFade), (coming, comingFade)])
        {
            marker.Components.Add(new Group(), fade);
        }
        coming.Components.Add(new Throbbing(coming));
    }

    public bool IsComing => coming.Node.IsOn;

    public void ChangeImageSprite(bool isEnabled)
    {
        var ((shown, show), (hidden, hide)) = isEnabled ? ((coming, comingFade), (waiting, waitingFade)) : ((waiting, waitingFade), (coming, comingFade));
        shown.Node.IsOn = true;
        show.Show(isImmediately: !isEnabled);
        hide.Hide(isImmediately: !isEnabled, () => hidden.Node.IsOn = false);
    }

    /// <summary>As long as they are out of view. Then they need no mark, and nothing lies over them.</summary>
    private sealed class Throbbing(Marker mark) : Component, IFrameStep
    {
        /// <summary>Seconds between two beats, and how much larger it becomes.</summary>
        private const float Beat = 0.9f, Swelling = 0.22f;

        void IFrameStep.FrameStep()
        {
            var isOutOfView = mark.Arrow.IsOn;
            foreach (var part in mark.Children)
            {
                if (part != mark.Arrow)
                    part.IsOn = isOutOfView;
            }
            var share = (float)(Clock.Seconds % Beat) / Beat;
            mark.Node.LocalScale = new Vector3(1 + Swelling * MathF.Exp(-5 * share) * MathF.Sin(MathF.Min(1, share * 8) * MathF.PI / 2));
        }
    }
}
