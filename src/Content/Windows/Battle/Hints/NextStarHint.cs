namespace Content;

/// <summary>Tells whoever waits in vain in a tower's ring, with enough steel for its next star, how to get it: once in his life.</summary>
internal sealed class NextStarHint : HintPanel, IFrameStep
{
    private const float Patience = 3, Stays = 7;

    private float waited;

    void IFrameStep.FrameStep()
    {
        if (SaveManager.WasNextStarExplained)
            return;
        waited = IsWaitingInVain ? waited + Clock.FrameSeconds : 0;
        if (waited < Patience || !IsPlaceFree)
            return;
        SaveManager.WasNextStarExplained = true;
        ShowFor(Stays, PlexaController.GetLocalizedString("hint_nextstar"));
    }

    /// <summary>The first level has a lesson of its own for it.</summary>
    private static bool IsWaitingInVain => FirstLevelTutorialController.IsTutorialCompleted
        && PlayerController.Instance.MainPointToFollow is { IsMoving: false }
        && LevelManager.Instance.CurrentLevel!.UpgradedDefenceUnits.Exists(static spot => IsRefusing(spot)) && !Danger.IsNearSquad;

    private static bool IsRefusing(UpgradedTowerController spot) =>
        spot is { IsSpawned: true, isRewarded: false, NeedsNewVisit: true } && spot.CanBePaid(out _);
}
