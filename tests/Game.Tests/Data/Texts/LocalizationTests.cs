namespace Game.Tests;

public class LocalizationTests
{
    [Fact]
    public void ColumnsAreFoundByTheirHeaders()
    {
        var texts = new LocalizationConfig();
        texts.ImportLocalization(["key\ttext_en\tnotes\ttext_de", "hint\tTake it\tshort!\tNimm es", "", "yes\tYes", "no"]);
        Assert.Equal([QanLanguage.English, QanLanguage.German], texts.languagesList);
        Assert.Equal(("Take it", "Nimm es"), (texts.Find("hint", QanLanguage.English), texts.Find("hint", QanLanguage.German)));
        Assert.Equal(("Yes", null), (texts.Find("yes", QanLanguage.English), texts.Find("yes", QanLanguage.German)));
        Assert.Equal("no", texts.GetLocalizedString("no"));
    }
}
