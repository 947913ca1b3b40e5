namespace Game;

/// <summary>Something that an advertisement or a ticket pays for.</summary>
public interface IRewardOfferSender
{
    /// <summary>Still worth a report when its turn comes.</summary>
    bool IsNeedSendRewardOffer { get; }

    /// <summary>The player should see his tickets.</summary>
    bool IsNeedShowTicketsValueBar => IsNeedSendRewardOffer;

    /// <summary>The placement of its advertisement.</summary>
    string RewardOfferName { get; }

    /// <summary>Its report was held back and then dropped.</summary>
    void FailToSendRewardOffer() { }
}
