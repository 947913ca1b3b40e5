namespace Content;

public class BaseBonusBaseEndWindow : BaseEndLevelWindow
{
    private const string CLAIM_BUTTON_TEXT = "CLAIM";

    protected override void Wake()
    {
        base.Wake();
        claimButton?.SetText(CLAIM_BUTTON_TEXT);
    }
}
