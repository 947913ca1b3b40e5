using static Content.MergeUnitCard;

namespace Content;

/// <summary>The slots: one for the main card, one for each of the two that go into it, and one for what comes of them.</summary>
public sealed partial class MergeCardsPanel
{
    public required IPicture additionalSlotEmptyBackground, additionalSlotFilledBackground;
    public required MergeSkillInfoPanel abilityInfoPanel;
    public required Node mergeResultSlot, mainMergeSlot;
    public required Image[] additionalMergeSlots;

    private readonly MergeUnitCard?[] mergeExtraCards = new MergeUnitCard?[MergeController.CARDS_COUNT_FOR_MERGE - 1];
    private MergeUnitCard? mergeMainCard, mergeResultCard;

    public void AddMainMergeCard(CardSavedInfo card) => mergeMainCard = Create(card, mainMergeSlot, _ => OnMainMergeCardClicked?.Invoke());

    public void AddMergeResultCard(CardSavedInfo card)
    {
        mergeResultCard = Create(card, mergeResultSlot, static _ => { });
        abilityInfoPanel.Show();
    }

    /// <summary>Chosen, or a pale picture of who is still missing.</summary>
    public void SetExtraMergeCard(int slot, CardSavedInfo card, bool isChosen)
    {
        if (mergeExtraCards[slot] is null)
        {
            mergeExtraCards[slot] = Create(card, additionalMergeSlots[slot], _ => OnExtraMergeCardClicked?.Invoke(slot));
            additionalMergeSlots[slot].Picture = additionalSlotFilledBackground;
        }
        mergeExtraCards[slot]!.Initialize(card);
        mergeExtraCards[slot]!.SetCardState(isChosen ? MergeCardState.Selected : MergeCardState.None);
    }

    public void UpdateMergeResultCardLevel(int levelNumber) => mergeResultCard?.UpdateCardLevel(levelNumber);

    public void SetAbilityInfo(BaseSkillSettings settings) => abilityInfoPanel.Initialize(settings);

    public void ClearSlots()
    {
        mergeMainCard?.Node.Destroy();
        mergeResultCard?.Node.Destroy();
        mergeMainCard = mergeResultCard = null;
        for (var slot = 0; slot < mergeExtraCards.Length; slot++)
        {
            mergeExtraCards[slot]?.Node.Destroy();
            mergeExtraCards[slot] = null;
            additionalMergeSlots[slot].Picture = additionalSlotEmptyBackground;
        }
        abilityInfoPanel.Hide();
    }
}
