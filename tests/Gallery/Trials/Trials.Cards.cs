namespace Gallery;

internal static partial class Trials
{
    /// <summary>Cards that are being gathered, ready and at their last level; below, what an upgrade changes.</summary>
    private static (Node, Action) Upgrades()
    {
        var cards = new Row { Gap = 20, Rect = new Rect(Length.Full, 320) };
        var widgets = new List<UiCard>();
        foreach (var soldier in (PlayerUnitType[])[PlayerUnitType.Soldier, PlayerUnitType.Sniper, PlayerUnitType.MiniGun])
        {
            widgets.Add(new UiCard(RarityType.Common + widgets.Count * 2, 226) { Figure = { Picture = Portraits.Of(soldier) } });
            cards.Children.Add(widgets[^1]);
        }
        ParameterRow[] rows = [new(CharacterParameterType.Damage), new(CharacterParameterType.Health), new(CharacterParameterType.CriticalChance)];
        var money = new PriceTag(Icons.Money, CurrencyType.Money);
        var offer = new RestingOffer(PlexaApp.RewardedSquadScreenMoney, Icons.Money);
        var column = new Column { Gap = 20, Rect = new Rect(900, Length.Fit), Children = { cards, rows[0], rows[1], rows[2], money, offer } };
        offer.Gain = "+150";
        var ring = new Image(RingFill.Loading) { Rect = new Rect(140, 140) };
        var filling = new ChangeValueAnimation { showUiAnimationInfo = new(1.5f, 0) };
        filling.onValueChange = share => ring.Fill = share;
        ring.Components.Add(filling);
        column.Children.Add(new Row { Gap = 40, Rect = new Rect(Length.Full, 140), Children = { ring, new TickingClock(120) } });
        var level = 3;
        return (column, () =>
        {
            level++;
            widgets[0].SetCardsCount(level, 10);
            widgets[1].SetCardsCount(24, 20);
            foreach (var widget in widgets)
            {
                widget.ChangeLevel(level);
                widget.SetCombatPower(level * 40);
            }
            widgets[2].ReachedMaxLevel();
            rows[0].Show(level * 12, 13.5f, isCounting: true);
            rows[1].Show(level * 120, 90, isCounting: true);
            rows[2].Show(0.159f, 0, isCounting: true);
            money.SetCount(2400);
            filling.Hide(isImmediately: true);
            filling.Show();
        });
    }
}
