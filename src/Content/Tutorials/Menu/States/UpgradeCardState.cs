namespace Content.MetaTutorial;

/// <summary>Makes a soldier better.</summary>
public sealed class UpgradeCardState(int cardIndex) : DealWithCardState(cardIndex)
{
    public override string StepName => "upgrade_card";
    public override float JoySeconds => 1;

    public override void ExitState()
    {
        base.ExitState();
        CardsPanel?.CardInfoPopup?.Close();
    }

    /// <summary>Or he cannot be, now.</summary>
    protected override bool IsDealtWith(UnitCard card) =>
        card.CardLevel > 1 || !UnitCardsInfoManager.CanUpgrade(card.CharacterType, card.CardLevel);

    protected override CustomButton KeyOf(UnitCard card) => card.UpgradeButton;

    protected override HighlightArea? FindTarget(UnitCard card, CardsPanel panel) =>
        panel.CardInfoPopup is { } popup ? HighlightArea.Of(popup.UpgradeButton) : base.FindTarget(card, panel);
}
