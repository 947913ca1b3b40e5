namespace Content;

/// <summary>Lets the player hear what he does with his soldiers.</summary>
internal sealed class SquadSounds(PlacingCardsController placing) : Component
{
    private const float PitchPerLevel = 0.02f;

    protected override void Wake()
    {
        CardVisualUnitPlace.OnUnitGrabbed += HearGrab;
        CardInfoPopup.OnUpgradeButtonClicked += HearUpgrade;
        placing.OnDragEnd += static (_, _) => CardSounds.Placed.Play();
    }

    protected override void Destroyed()
    {
        CardVisualUnitPlace.OnUnitGrabbed -= HearGrab;
        CardInfoPopup.OnUpgradeButtonClicked -= HearUpgrade;
    }

    private static void HearGrab(CardVisualUnitPlace place) => CardSounds.Lifted.Play();

    private static void HearUpgrade(UnitCard card) => CardSounds.Upgrade.Play(pitch: 1 + PitchPerLevel * card.CardLevel);
}
