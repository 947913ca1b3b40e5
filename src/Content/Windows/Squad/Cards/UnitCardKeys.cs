namespace Content;

/// <summary>What can be done with a soldier, below his open card.</summary>
internal sealed class UnitCardKeys : Piece
{
    public UnitCardKeys()
    {
        Rect = new Rect(Length.Full, UnitCard.Tray + 60) { At = Spot.Bottom, Y = -UnitCard.Tray };
        Components.Add(new Panel(Panels.Cream with { Radius = 30, Depth = 10 }) { CatchesPresses = true }, new Group(), Unfolding);
        Children.Add(new Column { Gap = 6, Align = Spot.Bottom, Margins = new Margins(12, 12, 0, 18), Rect = new Rect(), Children = { Equip, Look } });
    }

    public DualKey Equip { get; } = new(Panels.Green, "unitcard_use", Panels.Orange, "unitcard_remove");

    /// <summary>Opens his page, under either name. Only the key there pays, and is green.</summary>
    public DualKey Look { get; } = new(Panels.Blue, "unitcard_info", Panels.Blue, "unitcard_upgrade");

    public BaseAnimation Unfolding { get; } = Appearing.Fade(seconds: 0.1f);

    /// <summary>Does one of two things, and says which.</summary>
    internal sealed class DualKey : PushButton
    {
        private readonly PanelStyle first, second;
        private readonly string firstKey, secondKey;
        private readonly Label caption = new("", Lettering.Key.At(36)) { Rect = new Rect(Length.Full - 36, Length.Full - 20) };

        public DualKey(PanelStyle first, string firstKey, PanelStyle second, string secondKey) : base(Low(first))
        {
            (this.first, this.firstKey, this.second, this.secondKey) = (Low(first), firstKey, Low(second), secondKey);
            Rect = new Rect(Length.Full, 82);
            Children.Add(caption);
        }

        public bool IsSecond
        {
            set
            {
                caption.Text = PlexaController.GetLocalizedString(value ? secondKey : firstKey);
                var wasLocked = IsLocked;
                SetLocked(false); // or the grey look would be replaced
                Panel.Style = value ? second : first;
                SetLocked(wasLocked);
            }
        }

        private static PanelStyle Low(PanelStyle style) => style with { Radius = 24, Depth = 9, Shadow = 0 };
    }
}
