/*
 * Gathers the shared toggles, two lists and the keys for log and reset into one page; the lists
 * start bare, and the components on them fill them on waking and act on a choice.
 */
namespace Content;

/// <summary>What is played with, and the way to begin anew.</summary>
public sealed class DefaultTab : DebugTab
{
    public DefaultTab() => Add(
        Sheet.Line(Options.Advertisements(), Options.PicturesASecond()),
        Sheet.Line(Options.NoWindows(), Options.RemoteValues()),
        Sheet.Line(Sheet.Caption("Balance"), new Choice { Components = { new ChangeRemoteConfigVersion() } }),
        Sheet.Line(Sheet.Caption("Language"), new Choice { Components = { new ChangeLanguageComponent() } }),
        Sheet.Line(Options.Log(), Sheet.Key("Write the log to a file", QanConsole.ShareLogs)),
        Options.NewPlayer());
}
