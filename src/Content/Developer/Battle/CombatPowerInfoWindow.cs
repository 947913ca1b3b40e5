namespace Content;

/// <summary>From which parts the combat power and the enemies' strength come.</summary>
public sealed class CombatPowerInfoWindow : BaseWindow
{
    public required Button closeButton;
    public required Label cpInfoText, difficultyInfoText;

    public override void Show(BaseWindowInfo screenInfo)
    {
        base.Show(screenInfo);
        if (screenInfo is not CombatPowerInfoWindowInfo info)
            return;
        cpInfoText.Text =
            $"""
            Level cp: {info.levelCp}
            Added cp: {info.addedCp}
            Player cp: {info.playerCp}
            SoldierCp cp: {info.soldierCp}
            Tower cp: {info.towerCp}
            General cp: {info.generalCp}
            """;
        difficultyInfoText.Text =
            $"CP difficulty coefficient \n\t{Indent(info.difficultyCpCoefficient)}\n"
            + $"Result difficulty coefficient \n\t{Indent(info.currentDifficultyCoefficient)}";
    }

    protected override void Wake() => closeButton.Clicked += _ => Hide();

    private static string Indent(string lines) => lines.Replace("\n", "\n\t");
}
