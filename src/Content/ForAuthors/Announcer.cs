namespace Content;

/// <summary>Now and then a word of praise: one of several banners, with one of its pictures.</summary>
public sealed class Announcer : Component
{
    public List<AnnouncerInfo> announcers = [];

    /// <summary>It stays for as long as all of its animations take together.</summary>
    public void Show()
    {
        var info = Dice.Looks.Pick(announcers);
        info.image.Picture = Dice.Looks.Pick(info.announcerSprites);
        var seconds = 0f;
        foreach (var animation in info.showHideAnimations)
            seconds += animation.ShowTime;
        info.showHideAnimations.Show();
        Tweens.Delay(seconds, info.showHideAnimations, static animations => animations.Hide()).SetClock(TweenClock.Real).LinkTo(Node);
    }

    public sealed class AnnouncerInfo
    {
        public List<BaseAnimation> showHideAnimations = [];
        public required Image image;
        public List<IPicture> announcerSprites = [];
    }
}
