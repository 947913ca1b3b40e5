namespace Content;

/// <summary>"Power 120", with the number in a colour of its own.</summary>
public sealed class UiCombatPowerText : Component, ITranslated
{
    /// <summary>The one on its node, unless set.</summary>
    public Label? powerText;
    public Colour cpColor = 0xFFC200;

    private int shownPower;

    private Label PowerText => powerText ??= Node.Need<Label>();

    public void SetCombatPower(int combatPower)
    {
        shownPower = combatPower;
        Translate();
    }

    public void Translate() => PowerText.Text = LocalizedTexts.GetCombatPowerText(cpColor.ToHex(), shownPower);

    public void ChangeTextSize(float size) => PowerText.LetterSize = size;
}
