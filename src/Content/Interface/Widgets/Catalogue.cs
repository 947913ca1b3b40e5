namespace Content;

/// <summary>Every widget once or in all its states, to be looked at alone.</summary>
public static class Catalogue
{
    private static string Price => Icons.Money.Tag + " 250";

    public static readonly Template<Node>
        Buttons = Of("Buttons", 560, 430, () =>
        [
            new TextButton("Upgrade", price: Price),
            new TextButton("Upgrade", Panels.Locked, Price),
            new TextButton("Watch", Panels.Purple) { Children = { new Badge() } },
            new Row
            {
                Gap = 20, Rect = new Rect(Length.Full, 100),
                Children = { new IconButton(Icons.Gear), new IconButton(Icons.Close, Panels.Red), new IconButton(Icons.Info, Panels.Cream) },
            },
        ]),

        Controls = Of("Controls", 560, 320, () =>
        [
            new Row { Gap = 30, Rect = new Rect(Length.Full, 90), Children = { new Switch(true), new Switch() } },
            new Chooser(2, "Low", "Mid", "High"),
            new Row { Gap = 40, Rect = new Rect(Length.Full, 90), Children = { new Sticker("NEW"), new Marker(Icons.Skull, Panels.Red) } },
        ]),

        Bars = Of("Bars", 900, 300, () =>
        [
            new CurrencyBar(Icons.Gold, Amount.Text(12480)) { Rect = new Rect(300, 72) },
            new Bar(BarFill.Green, 0.7f) { Rect = new Rect(500, 46) },
            new Bar(BarFill.Red, 0.4f) { Lost = 0.3f, Rect = new Rect(500, 46) },
        ]),

        Cards = Of("Cards", 1000, 340, () =>
        [
            new Row
            {
                Gap = 24,
                Children =
                {
                    Show(RarityType.Common, "Rifleman").WithLevel(3).WithProgress(4, 10),
                    Show(RarityType.Epic, "Sniper").WithLevel(8).WithProgress(12, 10).WithHalo(),
                    Show(RarityType.Legendary, "Rocketeer").WithLock(),
                    Show(RarityType.Chromatic, "Plasma Gunner").WithAmount("×3"),
                },
            },
        ]),

        Frame = new("Widgets/Frame", () => new Node
        {
            Rect = new Rect(960, 900),
            Children = { new WindowFrame("Settings", 900) { Components = { new Popping() } } },
        }),

        Joystick = new("Widgets/Joystick", () => Stick.Ring()),

        Tap = new("Widgets/Tap", () => new TapHand());

    private static Template<Node> Of(string name, float width, float height, Func<Piece[]> make) =>
        new($"Widgets/{name}", () => new Column { Gap = 24, Rect = new Rect(width, height), Children = { make() } });

    private static Card Show(RarityType rarity, string name)
    {
        var card = new Card(rarity, 220);
        card.Title.Text = name;
        card.Figure.Picture = Icons.Soldier;
        return card;
    }
}
