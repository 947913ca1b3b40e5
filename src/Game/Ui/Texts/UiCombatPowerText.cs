namespace Game;

/// <summary>"Power 120", with the number in a colour of its own.</summary>
public sealed class UiCombatPowerText : Component
{
    public Label? powerText;
    public Colour cpColor = 0xFFC200;

    public void SetCombatPower(int combatPower) { }

    public void ChangeTextSize(float size) { }
}
