namespace Content;

public sealed class ComingSoonModeUICard : ModeUICard
{
    public override void UpdateCard() { }
}
