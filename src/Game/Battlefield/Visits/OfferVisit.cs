namespace Game;

/// <summary>The squad at an offer that asks for a wait, and then for a ticket: whoever fights, or opens a free chest, has not come for that.</summary>
public sealed class OfferVisit : Visit
{
    /// <summary>To be asked in every frame.</summary>
    /// <param name="isOpen">there is something to wait for</param>
    public bool IsWaiting(bool isOpen)
    {
        Look(isOpen && !Danger.IsNearSquad && !ResourcesBuilding.IsAnyOpening);
        return IsStanding;
    }
}
