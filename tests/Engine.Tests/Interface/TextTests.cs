namespace Engine.Tests;

public class TextTests : EngineTest
{
    private static readonly TextStyle style = new(40, Colour.White) { Outline = 4 };

    private static Label Write(string text, float width, float height, bool wraps) =>
        new(text, style) { Wraps = wraps, Rect = new Rect(width, height) };

    [Theory]
    [InlineData("Play", 400, 60, false, 40, 40)]
    [InlineData("Upgrade your towers", 300, 60, false, 18, 39)]
    [InlineData("Upgrade your towers and win the next battle", 400, 200, true, 40, 40)]
    [InlineData("Upgrade your towers and win the next battle", 300, 80, true, 18, 39)]
    public void ATextShrinksOnlyWhenItMust(string text, float width, float height, bool wraps, float least, float most) =>
        Assert.InRange(Write(text, width, height, wraps).FittedSize, least, most);

    [Fact]
    public void ARectangleFitsItsText()
    {
        var label = new Label("Level 12", style) { Rect = new Rect(Length.Fit, Length.Fit) };
        var one = label.Rect.Size;
        label.Text = "Level 12<br>Pine Valley";
        Assert.True(label.Rect.Size.X > one.X);
        Assert.Equal(one.Y * 2, label.Rect.Size.Y, 0.01f);
        label.Style = style with { Size = 80, Outline = 8 };
        Assert.Equal(one.Y * 4, label.Rect.Size.Y, 0.01f);
    }

    private static string Seen(string text, float room = 1000) => Write(new TextLayout(text, Fonts.Heavy).Break(room));

    private static string Write(List<TextLine> lines) =>
        string.Join("/", lines.Select(line => string.Join(" ", line.Words.Select(placed => placed.Word.Text))));

    [Theory]
    [InlineData("a b\nc<br>d", "a b/c/d")]
    [InlineData("a < b > c", "a < b > c")]
    [InlineData("a <unknown> b", "a <unknown> b")]
    [InlineData("<uppercase>up</uppercase> down", "UP down")]
    [InlineData("שלום עולם", "עולם שלום")]
    [InlineData("שלום Tesla Coil 250 עולם", "עולם Tesla Coil 250 שלום")]
    [InlineData("Say שלום עולם now", "Say עולם שלום now")]
    public void WordsAndTags(string text, string seen) => Assert.Equal(seen, Seen(text));

    [Theory]
    [InlineData("one two three four five", 10, "one two three/four five")]
    [InlineData("one two three four five six", 13.5f, "one two three/four five six")]
    [InlineData("one<br>two three", 20, "one/two three")]
    [InlineData("one unbelievably long", 4, "one/unbelievably/long")]
    public void LinesInTheMiddleAreOfLikeLength(string text, float room, string seen) =>
        Assert.Equal(seen, Write(new TextLayout(text, Fonts.Heavy).BreakEvenly(room)));

    [Fact]
    public void TagsChangeColourSizeAndAlphaUntilTheirEnd()
    {
        var words = new List<Word>();
        Words.Read("<color=#F1CB5F>+12</color> <size=50%>m</size><alpha=#00>hidden", words);
        Assert.Equal(new TextMark(0xF1CB5F, 1, 1, false), words[0].Mark);
        Assert.Equal(TextMark.None with { Size = 0.5f }, words[1].Mark);
        Assert.Equal(TextMark.None with { Alpha = 0 }, words[2].Mark);
        Assert.False(words[2].MayBreak);
    }

    /// <summary>Whoever reads along while a text is typed sees no letter move or change its form.</summary>
    [Theory]
    [InlineData("Your steel builds a tower")]
    [InlineData("円の中で立ち止まろう。鉄がタワーになるよ")]
    [InlineData("قف ساكنًا في الدائرة: فولاذك يبني برجًا")]
    [InlineData("घेरे में रुके रहो")]
    public void HidingTheRestMovesNoLetter(string text)
    {
        var whole = Signs(text);
        var last = 0;
        for (var seen = 1; seen <= text.Length; seen++)
        {
            var part = Signs(text[..seen] + "<alpha=#00>" + text[seen..]);
            Assert.Subset(whole, part);
            Assert.InRange(part.Count, last, whole.Count);
            last = part.Count;
        }
        Assert.Equal(whole.Count, last);
    }

    /// <summary>Each sign that is seen, with its line and its place there.</summary>
    private static HashSet<(int, ushort, float)> Signs(string text) =>
    [
        .. from line in new TextLayout(text, Fonts.Heavy).BreakEvenly(8).Index()
           from placed in line.Item.Words
           where placed.Word.Mark.Alpha > 0
           from piece in placed.Signs
           from sign in piece.Signs.Index()
           select (line.Index, sign.Item, MathF.Round(placed.X + piece.Places[sign.Index].X, 3)),
    ];
}
