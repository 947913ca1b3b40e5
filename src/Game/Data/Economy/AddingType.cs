namespace Game;

/// <summary>Which of a balance's two amounts is meant: a coin on its way is stored already, but not yet shown.</summary>
public enum AddingType
{
    None = 0,

    /// <summary>The stored amount.</summary>
    Prefs = 1,

    /// <summary>The amount in the bar.</summary>
    Ui = 2,
    PrefsAndUi = 3,
}
