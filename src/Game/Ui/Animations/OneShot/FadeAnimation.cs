namespace Game;

/// <summary>Fades pictures and texts: those listed, else the one on its node.</summary>
public sealed class FadeAnimation : BaseAnimation
{
    public float beginAlpha, endAlpha = 1;

    /// <summary>Switches them on with each show.</summary>
    public bool isNeedEnableComponent = true;

    /// <summary>Switches them off at the end of each hide.</summary>
    public bool isNeedDisableComponent = true;

    public List<Painted> graphics = [];

    public List<Painted> Graphics
    {
        get
        {
            if (graphics.Count == 0 && Get<Painted>() is { } own)
                graphics.Add(own);
            return graphics;
        }
    }

    public override bool CanShow => base.CanShow && Graphics.Count > 0;
    public override bool CanHide => base.CanHide && Graphics.Count > 0;

    public override void SetInBegin()
    {
        foreach (var graphic in Graphics)
        {
            SetAlpha(graphic, beginAlpha);
            graphic.IsOn = true;
        }
    }

    protected override void SetShowImmediately()
    {
        foreach (var graphic in Graphics)
        {
            graphic.IsOn |= isNeedEnableComponent;
            SetAlpha(graphic, endAlpha);
        }
    }

    protected override void SetHideImmediately()
    {
        foreach (var graphic in Graphics)
        {
            SetAlpha(graphic, beginAlpha);
            graphic.IsOn &= !isNeedDisableComponent;
        }
    }

    protected override Tween CreateShowTween()
    {
        var all = Tweens.Sequence();
        foreach (var graphic in Graphics)
        {
            graphic.IsOn |= isNeedEnableComponent;
            all.Join(graphic.FadeTo(endAlpha, ShowDuration));
        }
        return all;
    }

    protected override Tween CreateHideTween()
    {
        var all = Tweens.Sequence();
        foreach (var graphic in Graphics)
        {
            var fade = graphic.FadeTo(beginAlpha, HideDuration);
            if (isNeedDisableComponent)
                fade.OnDone(graphic, static graphic => graphic.IsOn = false);
            all.Join(fade);
        }
        return all;
    }

    private static void SetAlpha(Painted graphic, float alpha) => graphic.Colour = graphic.Colour.Fade(alpha);
}
