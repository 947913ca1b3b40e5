namespace Content;

/// <summary>From which parts the combat power and the enemies' strength come.</summary>
public sealed class CombatPowerInfoWindow : BaseWindow
{
    public static readonly Template<CombatPowerInfoWindow> Window =
        new($"Windows/{WindowType.CombatPowerInfoWindow}", static () => new CombatPowerInfoWindow());

    private readonly Label cpInfoText = Sheet.Words(), difficultyInfoText = Sheet.Words();

    private CombatPowerInfoWindow()
    {
        Rect = new Rect();
        Children.Add(new Sheet("Combat power", () => Hide(), 900) { Children = { cpInfoText, difficultyInfoText } });
    }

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
            $"CP difficulty coefficient\n{info.difficultyCpCoefficient}\nResult difficulty coefficient\n{info.currentDifficultyCoefficient}";
    }
}
