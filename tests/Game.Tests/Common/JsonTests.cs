namespace Game.Tests;

public class JsonTests
{
    private class Modes
    {
        public bool isModesOpened;
        public ModeType modeType;
        public string? note = "kept";
        public int Unseen { get; set; } = 5;
    }

    private sealed class Everything : Modes
    {
        public List<Modes> list = [];
        public Dictionary<int, int> counts = [];
        public Dictionary<PlayerUnitType, string> names = [];
        public float[] shares = [];
        public DateTime date;
        public Vector3 place;
        public double exact;
    }

    [Fact]
    public void TextsHaveTheStoredForm()
    {
        Assert.Equal("{\"isModesOpened\":true,\"modeType\":2}", QanJson.ToJson(new Modes { isModesOpened = true, modeType = ModeType.FarmMode, note = null }));
        Assert.Equal("{1:3,2:5}", QanJson.ToJson(new Dictionary<int, int> { [1] = 3, [2] = 5 }));
        Assert.Equal("[0.1,0.333333343,1E+20]", QanJson.ToJson(new[] { 0.1f, 1 / 3f, 1e20f }));
        Assert.Equal("{\"__type\":\"DateTime\",\"iso\":\"0\"}", QanJson.ToJson(DateTime.MinValue));
        Assert.Equal("\"a \\\"b\\\" \\\\ \\n\"", QanJson.ToJson("a \"b\" \\ \n"));
    }

    [Fact]
    public void EverythingComesBack()
    {
        var record = new Everything
        {
            isModesOpened = true, note = "ä \"q\" \t", list = [new Modes { modeType = ModeType.FarmMode }], counts = { [7] = -1 }, exact = 0.1,
            names = { [PlayerUnitType.Robot] = "bolt" }, shares = [1 / 3f, 2],
            date = new DateTime(2026, 3, 4, 5, 6, 7, DateTimeKind.Local), place = new Vector3(1, 2.5f, -3),
        };
        var text = QanJson.ToJson(record);
        var back = QanJson.GetFromJson<Everything>(text);
        Assert.Equal(text, QanJson.ToJson(back));
        Assert.Equal(record.date, back.date);
        Assert.Equal("bolt", back.names[PlayerUnitType.Robot]);
    }

    [Theory]
    [InlineData("", 0, "")]
    [InlineData("{ \"modeType\" : 2 , \"later\" : { \"a\" : [1, {}] } }", 2, "kept")]
    [InlineData("{modeType:2,note:null}", 2, null)]
    [InlineData("{\"modeType\":\"2\",\"isModesOpened\":7}", 0, "kept")]
    public void OtherTextsAreReadAsFarAsTheyFit(string text, int mode, string? note)
    {
        var errors = Log.ErrorCount;
        var read = QanJson.GetFromJson(text, new Modes { note = "" });
        Assert.Equal((mode, note, errors), ((int)read.modeType, read.note, Log.ErrorCount));
    }

    [Theory]
    [InlineData("{\"modeType\":")]
    [InlineData("{\"modeType\":2}}")]
    [InlineData("[1,2]")]
    [InlineData("nonsense")]
    public void BrokenTextGivesTheDefaultAndOneLine(string text)
    {
        var errors = Log.ErrorCount;
        var otherwise = new Modes();
        Assert.Same(otherwise, QanJson.GetFromJson(text, otherwise));
        Assert.Equal(errors + 1, Log.ErrorCount);
    }
}
