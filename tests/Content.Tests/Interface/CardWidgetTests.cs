namespace Content.Tests;

public class CardWidgetTests : InterfaceTest
{
    private static readonly TextStyle letters = new(20, Colour.White);

    [Fact]
    public void TheLastLevelHidesWhatIsGatheredForGood()
    {
        var card = new UiCard
        {
            uiCardLevelText = new UiCardLevelText(), uiCombatPowerText = new UiCombatPowerText(), upgradeIconImage = new Image(), fillingBar = new Image(),
            upgradeCardsCountText = new Label("", letters), progressObject = new Node { Rect = new Rect() },
        };
        var level = new Label("", letters) { Components = { card.uiCardLevelText } };
        var power = new Label("", letters) { Components = { card.uiCombatPowerText } };
        card.progressObject.Children.Add(card.fillingBar);
        card.progressObject.Children.Add(card.upgradeIconImage);
        Root.Children.Add(new Node("Card") { Rect = new Rect(), Components = { card }, Children = { level, power, card.progressObject } });

        card.SetCardsCount(4, 5);
        Assert.Equal((0.8f, false), (card.fillingBar.Fill, card.upgradeIconImage.Node.IsOn));
        card.ChangeCardsAmount(5);
        Assert.Equal((1f, true), (card.fillingBar.Fill, card.upgradeIconImage.Node.IsOn));
        card.SetNeededCardsCount(0); // free
        Assert.True(card.upgradeIconImage.Node.IsOn);

        card.ReachedMaxLevel();
        card.ChangeCardsAmount(50);
        Assert.False(card.fillingBar.Node.IsActive);
    }

    [Fact]
    public void AValueCountsUpInWholeStepsAndEndsExactly()
    {
        var row = Put(new UiUpgradedParameter
        {
            valueText = new Label("", letters), additionalValueText = new Label("", letters), showHideAdditionalValueAnimation = Moving(0),
            changeParameterTextAnimationInfo = new(0.5f, 0),
        });
        row.InitializeParameters(10, 0.2f, isNeedAnimate: false, isMaxUpgrades: false);
        row.InitializeParameters(13.5f, 6.5f - 6.3f, isNeedAnimate: true, isMaxUpgrades: false);
        Pass(0.25f);
        Assert.Equal("12", row.valueText.Text);
        row.InitializeParameters(20, 0, isNeedAnimate: true, isMaxUpgrades: true);
        Assert.Equal(("13.5", "+0.2"), (row.valueText.Text, row.additionalValueText.Text));
        Pass(0.6f);
        Assert.Equal(("20", false), (row.valueText.Text, row.additionalValueText.Node.IsOn));
    }

    [Theory]
    [InlineData(0.159f, 0.05f, "15%", "+5")]
    [InlineData(0.59f, 0.11f - 0.1f, "59%", "+1")]
    [InlineData(0.15f, 0.2f - 0.15f, "15%", "+5")]
    public void AChanceIsShownInWholePercent(float chance, float gain, string shown, string added)
    {
        var row = Put(new UiCharacterParameter
        {
            type = CharacterParameterType.CriticalChance, iconImage = new Image(),
            valueText = new Label("", letters), additionalValueText = new Label("", letters), showHideAdditionalValueAnimation = Moving(0),
        });
        CommonObjectsData.Instance.characterParametersData.TryAdd(CharacterParameterType.CriticalChance, new CommonCharacterParameterData());
        row.InitializeParameters(chance, gain, isNeedAnimate: false, isMaxUpgrades: false);
        Assert.Equal((shown, added), (row.valueText.Text, row.additionalValueText.Text));
    }

    private T Put<T>(T row) where T : UiUpgradedParameter
    {
        row.additionalValueText.Components.Add(row.showHideAdditionalValueAnimation);
        Root.Children.Add(new Node("Row") { Rect = new Rect(), Components = { row }, Children = { row.valueText, row.additionalValueText } });
        return row;
    }
}
