namespace Content.Tests;

public class ScriptTests
{
    public ScriptTests()
    {
        AllContent.Register();
        App.Reset(new AppOptions { Seed = 1 });
    }

    [Theory]
    [InlineData("Zielübung ĄŻ Ελλάδα Приказ")]
    [InlineData("مرحبا بالعالم")]
    [InlineData("सैनिक प्रशिक्षण")]
    public void EveryLetterHasItsSign(string text)
    {
        foreach (var word in text.Split(' '))
        {
            foreach (var piece in Shaper.Shape(word, Fonts.Heavy))
                Assert.DoesNotContain((ushort)0, piece.Signs);
        }
    }

    [Fact]
    public void ArabicLettersJoinAndHindiOnesMerge()
    {
        ushort[] Signs(string text) => Assert.Single(Shaper.Shape(text, Fonts.Heavy)).Signs;

        Assert.NotEqual(Signs("م").Concat(Signs("م")), Signs("مم"));
        Assert.True(Signs("क्षि").Length < 4);
    }

    /// <summary>Between any two signs, but not before what closes, after what opens, within a katakana word, or between a number and what it counts.</summary>
    [Theory]
    [InlineData("打开宝箱！再来", 5.1f, "打开宝箱！/再来")]
    [InlineData("领取“收益”吧", 3.3f, "领取/“收益”/吧")]
    [InlineData("敌人<color=red>第5波</color>来", 3.4f, "敌人第/5波来")]
    [InlineData("次のウェーブ", 4.1f, "次の/ウェーブ")]
    public void LinesWithoutSpacesBreakBetweenSigns(string text, float room, string seen)
    {
        var lines = new TextLayout(text, Fonts.Heavy).Break(room);
        Assert.Equal(seen, string.Join("/", lines.Select(static line => string.Concat(line.Words.Select(static placed => placed.Word.Text)))));
    }

    /// <summary>The closing quotation mark comes from the main font, and stands at the left end.</summary>
    [Fact]
    public void QuotationMarksTurnWithArabicWords()
    {
        Assert.Equal(Shaper.Shape("«", Fonts.Heavy)[0].Signs, Shaper.Shape("سريعة»", Fonts.Heavy)[0].Signs);
        Assert.Equal(Shaper.Shape("»", Fonts.Heavy)[0].Signs, Shaper.Shape("«أرباح", Fonts.Heavy)[^1].Signs);
    }

    [Fact]
    public void TheFallbackListIsAskedFirstAndAtOnce()
    {
        var label = new Label("م", Lettering.Body);
        var before = label.WantedWidth;
        Fonts.Fallbacks.Insert(0, new Font("Fonts/Test", () => typeof(ScriptFonts).Assembly.GetManifestResourceStream("NotoSansArabic-ExtraBold.ttf")!));
        Assert.Equal("Fonts/Test", Shaper.Shape("م", Fonts.Body)[0].Font.Name);
        Assert.Equal(before, label.WantedWidth);
    }
}
