namespace Content.Tests;

public class WindowTests
{
    /// <summary>Prints the lines that the tables of texts still need, and those whose English is no longer what the window's code says.</summary>
    [Fact]
    public void AllWordsInWindowsHaveTheirTexts()
    {
        AllContent.Register();
        App.Reset(new AppOptions { Seed = 1 });
        Assert.Empty(from template in Assets.All<ITemplate>()
                     where template.Name.StartsWith("Windows/")
                     from item in template.Sample.GetAllBelow<LocalizationItemRichText>(alsoInactive: true)
                     let label = item.Node.Need<Label>()
                     let key = item.key ?? LocalizationItemRichText.KeyOf(label)
                     where Texts.Table.Find(key, QanLanguage.English) is not { } text
                         || (item.key is null && !key.EndsWith(LocalizationItemRichText.KeyOf("", text)))
                     select $"{key}\t{label.Text}");
    }
}
