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
