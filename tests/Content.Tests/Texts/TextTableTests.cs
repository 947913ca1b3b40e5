using System.Globalization;
using System.Text.RegularExpressions;

namespace Content.Tests;

public partial class TextTableTests
{
    /// <summary>Languages whose column must be complete: the others fall back to English.</summary>
    private static readonly QanLanguage[] complete = [QanLanguage.English, QanLanguage.German, QanLanguage.French, QanLanguage.Spanish];

    [Fact]
    public void EveryTextIsThereInEveryFinishedLanguage() =>
        Assert.Empty(from key in Texts.Table.editorLanguages.Keys
                     from language in complete
                     where Texts.Table.Find(key, language) is null
                     select $"{key} in {language}");

    [Fact]
    public void EveryTextThatIsPutTogetherIsThere() =>
        Assert.Empty(from field in typeof(LocalizedTexts).GetFields()
                     where field.Name.EndsWith("_KEY") || field.Name.EndsWith("_KAY")
                     let key = (string)field.GetRawConstantValue()!
                     where Texts.Table.Find(key, QanLanguage.English) is null
                     select key);

    /// <summary>A number that a translation forgets, or a tag that it leaves open.</summary>
    [Fact]
    public void TranslationsKeepTheMarksOfTheEnglishText() =>
        Assert.Empty(from text in Texts.Table.editorLanguages
                     from translation in text.Value
                     where translation.Value != "" && !Marks(text.Value[QanLanguage.English]).SequenceEqual(Marks(translation.Value))
                     select $"{text.Key} in {translation.Key}");

    /// <summary>A brace too many would only be found by the player who is to read it.</summary>
    [Fact]
    public void EveryTextCanBeFilledIn()
    {
        foreach (var text in Texts.Table.editorLanguages.Values.SelectMany(static texts => texts.Values))
            Assert.DoesNotContain("{", string.Format(CultureInfo.InvariantCulture, text, 1, 2, 3, 4, 5));
    }

    [Theory]
    [InlineData("de", QanLanguage.German)]
    [InlineData("xx", QanLanguage.English)]
    public void ANewPlayerReadsHisOwnLanguage(string device, QanLanguage language)
    {
        AllContent.Register();
        Device.Language = device;
        App.Reset(new AppOptions { Seed = 1 });
        Assert.Equal(language, PlexaController.GetCurrentLanguage());
        Device.Language = "en";
    }

    private static IEnumerable<string> Marks(string text) => Mark().Matches(text).Select(match => match.Value).Order();

    [GeneratedRegex(@"\{\d.*?\}|</?\w+[^>]*>|\\n")]
    private static partial Regex Mark();
}
