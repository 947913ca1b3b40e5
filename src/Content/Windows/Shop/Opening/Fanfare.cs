namespace Content;

/// <summary>A headline, confetti, and light from behind: for whoever is new to the player, and for the prize that counts double.</summary>
internal sealed class Fanfare : Piece
{
    private readonly Node soldier = Headline("New soldier!"), skill = Headline("New skill!");
    private readonly Node show = new("Show") { Rect = new Rect() };
    private readonly Confetti confetti = new() { Rect = Rect.OverScreen() };

    public Fanfare()
    {
        Rect = new Rect();
        show.Children.Add(
            new Rays(Colours.White.Fade(0.4f), 22) { Rect = new Rect(1900, 1900) { Y = 250 }, Components = { Endless.Spin(-30) } },
            new Glow(Colours.YellowLight.Fade(0.9f)) { Rect = new Rect(1000, 1000) { Y = 250 } }, soldier, skill);
        Children.Add(show, confetti);
        Hide();
    }

    /// <summary>Only for great prizes.</summary>
    public void ShowFor(PackageRewardUiItem item)
    {
        soldier.IsOn = item is PackageRewardUiItemCharacter { IsNewKind: true };
        skill.IsOn = item is PackageRewardUiItemTowerSkill { IsNew: true };
        show.IsOn = confetti.Node.IsOn = soldier.IsOn || skill.IsOn;
    }

    public void ThrowConfetti() => confetti.Node.IsOn = true;

    public void Hide() => show.IsOn = confetti.Node.IsOn = false;

    private static Label Headline(string text) => new(text, Lettering.Headline.At(100))
    {
        Rect = new Rect(1000, 150) { Y = 640 }, Components = { new Popping(0.25f, 0.5f) },
    };
}
