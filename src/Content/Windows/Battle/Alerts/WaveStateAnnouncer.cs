namespace Content;

/// <summary>Flashes the number of each wave that starts, and warns of a boss.</summary>
public sealed class WaveStateAnnouncer : Piece
{
    private readonly Image sign = new() { Rect = new Rect(0, 0) { At = Spot.Top, Own = Spot.Centre, Y = -440 } };

    private readonly Unrolling unroll = new()
    {
        setInBegin = true, showUiAnimationInfo = new(0.3f, 0) { curve = Springs.Overshoot }, hideUiAnimationInfo = new(0.2f, 1.2f) { ease = Ease.InCubic },
    };

    static WaveStateAnnouncer() => App.AtReset(static () => (OnAnnouncerStartShow, OnAnnouncerHided) = (null, null));

    public WaveStateAnnouncer()
    {
        Rect = new Rect();
        sign.Components.Add(unroll);
        Children.Add(sign);
    }

    public static event Action? OnAnnouncerStartShow;
    public static event Action? OnAnnouncerHided;

    protected override void Wake() => WaveController.OnWaveStartSpawn += WaveController_OnWaveStartSpawn;

    protected override void Destroyed() => WaveController.OnWaveStartSpawn -= WaveController_OnWaveStartSpawn;

    /// <summary>The last sign serves all later waves.</summary>
    private void WaveController_OnWaveStartSpawn(bool hasBoss, int waveIndex)
    {
        OnAnnouncerStartShow?.Invoke();
        sign.Picture = hasBoss ? WaveSign.Boss : WaveSign.Waves[Math.Min(waveIndex, WaveSign.Waves.Length - 1)];
        sign.TakeNaturalSize();
        unroll.Show(callback: Hide);
    }

    private void Hide() => unroll.Hide(callback: static () => OnAnnouncerHided?.Invoke());

    /// <summary>Opens from a line, for what lies across the whole screen, and closes to one.</summary>
    private sealed class Unrolling : BaseAnimation
    {
        private static readonly Vector3 line = new(1, 0, 1);

        public override void SetInBegin() => Node.LocalScale = line;
        protected override void SetShowImmediately() => Node.LocalScale = Vector3.One;
        protected override void SetHideImmediately() => Node.LocalScale = line;
        protected override Tween CreateShowTween() => Node.ScaleTo(Vector3.One, ShowDuration);
        protected override Tween CreateHideTween() => Node.ScaleTo(line, HideDuration);
    }
}
