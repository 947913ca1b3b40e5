namespace Game.Tests;

public class RewardTicketIconTests : UiTest
{
    private static readonly IPicture film = new Photo("Film", () => null!), ticket = new Photo("Ticket", () => null!);

    private readonly Image icon = new(film) { Rect = new Rect(50, 50) };

    public RewardTicketIconTests()
    {
        SaveManager.SetCurrency(CurrencyType.RewardTicket, 2);
        icon.Components.Add(new RewardTicketChanger { rewardTicketSprite = ticket, isRewriteRewardTicketScale = true });
        Root.Children.Add(icon);
    }

    [Fact]
    public void TheFilmTurnsIntoATicketAsLongAsOneIsHeld()
    {
        Assert.Equal((ticket, 1.2f), Shown());
        Assert.Equal((ticket, 1.2f), ShownWith(1, 0.1f));
        Assert.Equal(ticket, ShownWith(0, 0.1f).Picture); // it shrinks first
        Pass(0.3f);
        Assert.Equal((film, 1f), Shown());
        Assert.Equal((ticket, 1.2f), ShownWith(3, 0.4f));
    }

    [Fact]
    public void OneThatIsSwitchedOffWhileItShrinksComesBackWhole()
    {
        ShownWith(0, 0.1f);
        icon.Node.IsOn = false;
        icon.Node.IsOn = true;
        Assert.Equal((film, 1f), Shown());
    }

    private (IPicture? Picture, float Scale) Shown() => (icon.Picture, icon.Node.LocalScale.X);

    private (IPicture? Picture, float Scale) ShownWith(int tickets, float after)
    {
        CurrencyManager.SetCurrency(CurrencyType.RewardTicket, tickets, AddingType.Prefs);
        Pass(after);
        return Shown();
    }
}
