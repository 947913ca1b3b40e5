namespace Game.Tests;

public class ExtensionTests
{
    [Theory]
    [InlineData("HelloWorld", "hello_world")]
    [InlineData("Tower2Fire", "tower_2_fire")]
    [InlineData("SMGUnit", "s_m_g_unit")]
    [InlineData("Level 12", "level_12")]
    [InlineData("my Big-Tower", "my_big_tower")]
    [InlineData("Fire RateSkill", "fire_rateskill")]
    [InlineData(" Boss ", "boss")]
    [InlineData("Meadow01", "meadow_01")]
    public void NamesBecomeSnakeCase(string text, string expected)
    {
        Assert.Equal(expected, text.ToSnakeCase());
        Assert.True(expected.IsSnakeCase());
    }

    [Theory]
    [InlineData(14, 0, false, ':', "01:02:05")]
    [InlineData(6, 0, false, ':', "02:05")]
    [InlineData(6, 4, false, ':', "62:05")]
    [InlineData(6, 0, true, ' ', "02m 05s")]
    [InlineData(-1, 0, false, ':', "00:01:02:05:400")]
    [InlineData(0, 0, false, ':', "")]
    public void TimesAreWritten(int units, int totals, bool letters, char separator, string expected) =>
        Assert.Equal(expected, TimeSpan.FromSeconds(3725.4).ToTimeFormat((TimeConvert)units, letters, separator, (TimeConvert)totals));

    [Theory]
    [InlineData(2.5f, 2)]
    [InlineData(3.5f, 4)]
    [InlineData(-2.5f, -2)]
    [InlineData(-3.5f, -4)]
    [InlineData(0.5f, 0)]
    public void HalvesGoToTheEvenNeighbour(float number, int expected) => Assert.Equal(expected, number.ToInt());

    [Fact]
    public void PicksComeFromTheList()
    {
        App.Reset(new AppOptions { Seed = 3 });
        List<string> list = ["a", "b", "c"];
        Assert.Equal(list, list.RandomValues(5).Order());
        Assert.Equal(5, list.RandomValues(5, isRepeatAvailable: true).Count);
        Assert.Null(new List<string>().RandomValue());
        Assert.Equal(["b"], list.RemoveSequence(["b", "x"]));
        Assert.Equal([1, 2], ListExtensions.TryGetNumbersByString("1,,2", ',', out var isAllSuccess));
        Assert.False(isAllSuccess);
    }
}
