namespace Content;

/// <summary>Says what a rush does when it is offered for the first time in the player's life.</summary>
internal sealed class RushHint : HintPanel
{
    private const float Stays = 6;

    protected override void Wake()
    {
        if (!SaveManager.WasRushExplained)
            AutoRushModeService.OnCanShowRushModeButton += AutoRushModeService_OnCanShowRushModeButton;
    }

    protected override void Destroyed() => AutoRushModeService.OnCanShowRushModeButton -= AutoRushModeService_OnCanShowRushModeButton;

    private void AutoRushModeService_OnCanShowRushModeButton(bool isOffered)
    {
        if (!isOffered || !IsPlaceFree)
            return;
        AutoRushModeService.OnCanShowRushModeButton -= AutoRushModeService_OnCanShowRushModeButton;
        SaveManager.WasRushExplained = true;
        ShowFor(Stays, PlexaController.GetLocalizedString("hint_rush", AutoRushModeService.Instance.RushModeDuration));
    }
}
