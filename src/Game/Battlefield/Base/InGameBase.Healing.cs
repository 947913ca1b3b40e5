namespace Game;

/// <summary>The offer to mend it for an advertisement.</summary>
public partial class InGameBase
{
    public RewardHealSettings rewardHealSettings = new();

    private HealBaseRewardPopup? spawnedHealRewardPopup;

    private void OfferHealing()
    {
        if (rewardHealSettings.healRewardPopup is not { } popup || unitDataBehaviour?.healthbarPositionTransform is not { } place)
            return;
        WorldPositionLinkedUiElements.Instance.TryAddUiElement(place, popup, out var offer);
        offer.SetLocalTrigger(rewardHealSettings.localTrigger);
        offer.OnRewardGot += HealRewardPopup_OnRewardGot;
        spawnedHealRewardPopup = offer;
    }

    private void TryOfferHealing()
    {
        if (CurrentHealthFactor < rewardHealSettings.neededHealthFactor)
            spawnedHealRewardPopup?.SetCanShow(true);
    }

    private void WithdrawHealing()
    {
        if (!spawnedHealRewardPopup.Exists())
            return;
        spawnedHealRewardPopup.OnRewardGot -= HealRewardPopup_OnRewardGot;
        WorldPositionLinkedUiElements.Instance.TryRemoveElement(unitDataBehaviour?.healthbarPositionTransform, spawnedHealRewardPopup);
    }

    private void HealRewardPopup_OnRewardGot()
    {
        SetCurrentHealth(Math.Clamp(CurrentHealth + MaxHealthPoints * rewardHealSettings.healAmount, 0, MaxHealthPoints));
        OnHealthChanged?.Invoke(CurrentHealth);
        OnRecovered?.Invoke();
        Mend();
    }

    public sealed class RewardHealSettings
    {
        /// <summary>Below this share of its health it is offered.</summary>
        public float neededHealthFactor;

        /// <summary>The share that comes back.</summary>
        public float healAmount;
        public ITemplate<HealBaseRewardPopup>? healRewardPopup;

        /// <summary>Where the squad must stand to see it.</summary>
        public TriggerEventsTracker? localTrigger;
    }
}
