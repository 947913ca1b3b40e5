namespace Content.Tests;

public class TypewriterTests : InterfaceTest
{
    private readonly Label label = new("", new TextStyle(40, Colour.White)) { Rect = new Rect(300, 60) };
    private readonly TypewriterTextEffect typewriter = new() { durationBetweenLetters = 0.1f, durationBetweenSentences = 0.3f };

    public TypewriterTests()
    {
        label.Components.Add(typewriter);
        Root.Children.Add(label);
    }

    [Theory]
    [InlineData("a<b>b</b>c", false, "|a|a<b>b|a<b>b</b>c")]
    [InlineData("<size=50%></size>", false, "|<size=50%></size>")]
    [InlineData("a<sup>", false, "|a|a<|a<s|a<su|a<sup|a<sup>")] // no tag that is known
    [InlineData("a<b>b", true, "<alpha=#00>a<b><alpha=#00>b|a<b><alpha=#00>b|a<b>b")]
    public void LettersComeOneByOneAndTagsForNothing(string text, bool isLaidOut, string shown)
    {
        var seen = new List<string>();
        var hasEnded = false;
        typewriter.StartTyping(text, () => hasEnded = true, shouldUseInvisibleText: isLaidOut);
        for (var i = 0; i < 100 && !hasEnded; i++)
        {
            if (seen.Count == 0 || seen[^1] != label.Text)
                seen.Add(label.Text);
            Frame();
        }
        if (seen[^1] != label.Text)
            seen.Add(label.Text);
        Assert.Equal(shown, string.Join('|', seen));
    }

    [Theory]
    [InlineData("Oh! No.", 0.9f)]
    [InlineData("No...no", 0.9f)]
    public void ItRestsBetweenSentencesOnly(string text, float seconds)
    {
        typewriter.shouldUseCustomDurationBetweenEndOfSentence = true;
        var begin = Clock.Seconds;
        var end = 0d;
        typewriter.StartTyping(text, () => end = Clock.Seconds);
        Pass(3);
        Assert.Equal(seconds, end - begin, 0.2);
    }

    [Fact]
    public void ItKeepsOneLetterSizeAndASecondTextEndsTheFirst()
    {
        const string text = "A long line that does not fit";
        label.Text = text;
        var (size, calls) = (label.FittedSize, 0);
        typewriter.StartTyping(text, () => calls++);
        Pass(0.3f);
        Assert.Equal(size, label.FittedSize, 1f);
        typewriter.PauseTyping();
        Pass(1);
        var held = label.Text;
        Pass(1);
        Assert.Equal(held, label.Text);
        typewriter.ContinueTyping();
        typewriter.StartTyping("Hi", () => calls++);
        Assert.Equal(1, calls);
        typewriter.ForceEndTyping();
        Pass(1);
        Assert.Equal((2, "Hi", true), (calls, label.Text, label.ShrinksToFit));
    }
}
