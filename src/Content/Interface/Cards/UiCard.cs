namespace Content;

/// <summary>A card that can be made better: its level, its power, and how many of the cards for the next level are there.</summary>
public class UiCard : Component
{
    /// <summary>Runs over the bar while it is full.</summary>
    public BaseLoopAnimation? flareCardsFillingAnimation;
    public UiCardLevelText uiCardLevelText = null!;

    /// <summary>Shown while there are enough cards.</summary>
    public Image upgradeIconImage = null!;

    /// <summary>Holds the bar and the count. At the last level there is nothing to gather for.</summary>
    public Node progressObject = null!;
    public Image fillingBar = null!;
    public Label upgradeCardsCountText = null!;
    public UiCombatPowerText uiCombatPowerText = null!;

    /// <summary>At the last level the power has the room to itself.</summary>
    public float uiCombatPowerTextSizeOnMaxLevel = 40;

    private int neededCardsCount;

    /// <summary>How many cards for upgrades the player has.</summary>
    public int UpgradeCardsAmount { get; private set; }

    protected bool IsReachedMaxLevel { get; private set; }

    public void ChangeCardsAmount(int cardsAmount) => SetCardsCount(cardsAmount, neededCardsCount);

    public void SetNeededCardsCount(int neededCardsAmount) => SetCardsCount(UpgradeCardsAmount, neededCardsAmount);

    public void SetCardsCount(int currentCardsAmount, int neededCardsAmount)
    {
        UpgradeCardsAmount = currentCardsAmount;
        neededCardsCount = neededCardsAmount;
        ChangeProgress(currentCardsAmount, neededCardsAmount);
    }

    public void SetCombatPower(int count) => uiCombatPowerText.SetCombatPower(count);

    /// <summary>There is no way back from it.</summary>
    public virtual void ReachedMaxLevel()
    {
        IsReachedMaxLevel = true;
        upgradeIconImage.Node.IsOn = false;
        flareCardsFillingAnimation?.StopAnimation();
        uiCardLevelText.SetMaxLevel();
        progressObject.IsOn = false;
        var power = uiCombatPowerText.Node;
        power.LocalPosition = power.LocalPosition with { X = 0 };
        uiCombatPowerText.ChangeTextSize(uiCombatPowerTextSizeOnMaxLevel);
    }

    /// <summary>Free upgrades count as paid.</summary>
    public virtual void ChangeProgress(int upgradeCardsCount, int neededCards)
    {
        if (IsReachedMaxLevel)
            return;
        UpgradeCardsAmount = upgradeCardsCount;
        upgradeCardsCountText.Text = $"{upgradeCardsCount}/{neededCards}";
        var isReady = upgradeCardsCount >= neededCards;
        fillingBar.Fill = isReady ? 1 : upgradeCardsCount / (float)neededCards;
        upgradeIconImage.Node.IsOn = isReady;
        if (isReady)
            flareCardsFillingAnimation?.StartAnimation();
        else
            flareCardsFillingAnimation?.StopAnimation();
    }

    public virtual void ChangeLevel(int levelNumber) => uiCardLevelText.SetLevel(levelNumber);
}
