namespace Content;

public class BaseLoseWindow : BaseEndLevelWindow
{
    private const string LEVEL_LOSED = "LEVEL FAILED";

    public Label? loseText;

    protected override void Wake()
    {
        base.Wake();
        loseText?.Text = LEVEL_LOSED;
    }
}
