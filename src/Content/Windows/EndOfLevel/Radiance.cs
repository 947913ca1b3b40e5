namespace Content;

/// <summary>
/// Beams of light that turn over the <see cref="Dusk"/>. Where one window makes room for the next, they do not go out:
/// they glide from the old place to the new one.
/// </summary>
internal sealed class Radiance : Piece
{
    private const float DawnSeconds = 0.2f, GlideSeconds = 0.5f;

    /// <summary>Of the beams. Gunners and helpers may stand in them beside the squad.</summary>
    private const float Strength = 0.5f, StrengthBesideSquad = 0.3f;

    private static readonly Colour beams = 0xFFD95A, glow = 0xFFE07A;

    private static Radiance? last;

    private readonly Group group = new();
    private readonly Glow middle = new(glow) { Rect = new Rect(900, 840) };
    private readonly Vector2 place;

    static Radiance() => App.AtReset(static () => last = null);

    /// <param name="height">from the middle of the screen up</param>
    /// <param name="showsSquad">it is seen there, in the midst of the beams</param>
    public Radiance(float height, bool showsSquad = false)
    {
        place = new Vector2(0, height);
        Rect = new Rect(0, 0) { Y = height };
        Components.Add(group);
        Children.Add(new Rays(beams.Fade(showsSquad ? StrengthBesideSquad : Strength), 18)
        {
            LeaveMiddle = true, Rect = new Rect(2500, 2500), Components = { Endless.Spin(50) },
        });
        if (!showsSquad)
            Children.Add(middle);
    }

    protected override void Enable()
    {
        if (last is null)
        {
            group.Alpha = 0;
            group.FadeTo(1, DawnSeconds).SetClock(TweenClock.Real).LinkTo(Node);
        }
        else
        {
            last.group.FadeTo(0, GlideSeconds).SetClock(TweenClock.Real).LinkTo(last.Node); // it may lie below this one
            Node.Position = last.Node.Position;
            middle.Colour = Colour.White.Fade(0);
            middle.FadeTo(1, DawnSeconds).SetClock(TweenClock.Real).LinkTo(Node);
            Rect.MoveTo(place, GlideSeconds).SetEase(Ease.OutCubic).SetClock(TweenClock.Real).LinkTo(Node);
        }
        last = this;
    }

    protected override void Disable()
    {
        if (last == this)
            last = null;
    }
}
