/*
 * Checks that CustomPrefs hands back what was stored when the culture changes, when the stored
 * text is damaged and when saving is switched off. Tests write either through CustomPrefs or, to
 * plant bad text, straight into App.Store, and then read through CustomPrefs. The store and the
 * saving switch are static, so the tests lean on the reset in the constructor.
 */
using System.Globalization;

namespace Game.Tests;

public class PreferencesTests
{
    /// <summary>
    /// xUnit builds the class anew for each test, so this reset runs before every one of them.
    /// </summary>
    public PreferencesTests() => App.Reset(new AppOptions { Seed = 1 });

    [Fact]
    public void ValuesSurviveAChangeOfTheDevicesLanguage()
    {
        var before = CultureInfo.CurrentCulture;
        try
        {
            CultureInfo.CurrentCulture = new CultureInfo("") { NumberFormat = { NumberDecimalSeparator = "," } };
            CustomPrefs.SetDouble("double", 3600.5);
            CustomPrefs.SetDateTime("date", new DateTime(2026, 5, 6, 7, 8, 9, DateTimeKind.Local));
            CustomPrefs.SetEnumValue("kind", CurrencyType.Gold);
            // The comma of the first culture is gone now: a number stored as 3600,5 would not be
            // read back as 3600.5.
            CultureInfo.CurrentCulture = new CultureInfo("") { NumberFormat = { NegativeSign = "~" } };
            Assert.Equal(3600.5, CustomPrefs.GetDouble("double"));
            Assert.Equal(new DateTime(2026, 5, 6, 7, 8, 9), CustomPrefs.GetDateTime("date"));
            Assert.Equal(CurrencyType.Gold, CustomPrefs.GetEnumValue("kind", CurrencyType.None));
        }
        finally
        {
            CultureInfo.CurrentCulture = before;
        }
    }

    [Fact]
    public void DamagedValuesGiveTheDefaultAndAreKeptAside()
    {
        App.Store.Set("date", "yesterday");
        App.Store.Set("kind", "Silver");
        App.Store.Set("record", "{broken");
        Assert.Equal(new DateTime(2026, 5, 6), CustomPrefs.GetDateTime("date", new DateTime(2026, 5, 6)));
        // No default is passed this time, so the date can come only from what the first read left
        // behind.
        Assert.Equal(new DateTime(2026, 5, 6), CustomPrefs.GetDateTime("date")); // it stays what it was taken for
        Assert.Equal(CurrencyType.Money, CustomPrefs.GetEnumValue("kind", CurrencyType.Money));
        Assert.Null(CustomPrefs.GetObjectValue<List<int>?>("record", null));
        Assert.Equal("{broken", CustomPrefs.GetString("record.bad"));
    }

    [Fact]
    public void NothingIsWrittenWhileSavingIsOff()
    {
        CustomPrefs.SetInt("count", 1);
        CustomPrefs.IsSavingEnabled = false;
        CustomPrefs.SetInt("count", 2);
        CustomPrefs.DeleteKey("other");
        // Reading still works while writes are dropped, hence 1 and not 2.
        Assert.Equal(1, CustomPrefs.GetInt("count"));
        CustomPrefs.IsSavingEnabled = true;
        CustomPrefs.SetBool("count", true);
        Assert.True(CustomPrefs.GetBool("count"));
    }
}
