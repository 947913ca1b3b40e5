namespace Content;

/// <summary>Colours a bar for as long as it is full, and lets a light run over it now and then.</summary>
public sealed class FullBar : BaseLoopAnimation
{
    private const float BeamWidth = 26, Reach = 60, Seconds = 0.7f, Rest = 2.2f;

    private static readonly PanelStyle white = Panels.Flat(Colours.White);

    private readonly Image bar;
    private readonly IPicture? partlyFilled;
    private readonly Node beam;

    public FullBar(Bar bar)
    {
        this.bar = bar.Image;
        partlyFilled = this.bar.Picture;
        beam = new Panel(white) { Colour = Colours.White.Fade(0.4f), Rect = new Rect(BeamWidth, 90) };
        beam.LocalAngles = new Vector3(0, 0, -20);
        beam.IsOn = false;
        bar.Children.Add(new ClipArea { Rect = new Rect(Length.Full - 30, Length.Full - 12), Children = { beam } });
        bar.Components.Add(this);
        beginOnStart = false;
        animationInfo = new(Seconds, Rest) { isNeedIgnoreTimeScale = true };
    }

    public override void StartAnimation()
    {
        bar.Picture = BarFill.Green;
        base.StartAnimation();
    }

    public override void StopAnimation()
    {
        bar.Picture = partlyFilled;
        beam.IsOn = false;
        base.StopAnimation();
    }

    protected override Tween CreateOneCycleTween() => Tweens.Value(this, -1f, 1f, Duration, static (full, place) => full.Move(place));

    private void Move(float place)
    {
        beam.IsOn = place < 1;
        beam.Rect.X = place * (bar.Rect.Size.X / 2 + Reach);
    }
}
