using System.Globalization;

namespace Content;

/// <summary>Shows what a damage test measures, and starts it.</summary>
public sealed class DamageTestUIController : Piece
{
    private readonly TextField rounds = new("Rounds");
    private readonly Choice towers = new();
    private readonly Label total = DamageInfoView.Figure(), average = DamageInfoView.Figure(), most = DamageInfoView.Figure();
    private readonly Label status = DamageInfoView.Figure(), loopAverage = DamageInfoView.Figure(), loopMost = DamageInfoView.Figure();
    private readonly DamageInfoView live = new();
    private readonly Column results = Rows();
    private readonly Panel resultsPanel;

    public DamageTestUIController()
    {
        resultsPanel = new Panel(Plain.Field)
        {
            Rect = new Rect(1020, 260) { At = Spot.Bottom, Y = 440 },
            Children = { new Scroll { Rect = new Rect(Length.Full, Length.Full - 20), Components = { new ClipArea() }, Children = { results } } },
        };
        resultsPanel.Node.IsOn = false;
        Components.Add(new Canvas { Order = -1 }); // the windows of the level's end lie over it
        Children.Add(resultsPanel);
        Children.Add(new Panel(Plain.Field)
        {
            CatchesPresses = true, Rect = new Rect(1020, 400) { At = Spot.Bottom, Y = 20 },
            Children =
            {
                Rows(
                    Sheet.Line(rounds, Sheet.Key("Auto test", StartRounds), Sheet.Key("Reset", () => OnResetClicked?.Invoke())),
                    Sheet.Line(towers, Sheet.Key("Tower test", () => OnTowersTestClicked?.Invoke(towers.Chosen))),
                    Sheet.Line(
                        Sheet.Key("Results", () => resultsPanel.Node.IsOn = !resultsPanel.Node.IsOn),
                        Sheet.Key("Windows", static () => WindowManager.IsNeedDisableUi = !WindowManager.IsNeedDisableUi)),
                    Sheet.Line(total, average, most), Sheet.Line(status, loopAverage, loopMost), live),
            },
        });
    }

    public event Action? OnResetClicked;

    /// <summary>Asks for as many rounds as the field beside the key says.</summary>
    public event Action<uint>? OnAutoTestClicked;

    /// <summary>The place of the tower in the list.</summary>
    public event Action<int>? OnTowersTestClicked;

    public void SetTotalDamage(float value) => total.Text = Say("TotalDamage", value);

    public void SetAverageDamagePerSeconds(float value) => average.Text = Say("AverageDamagePerSeconds", value);

    public void SetMaxDamagePerSeconds(float value) => most.Text = Say("MaxDamagePerSeconds", value);

    public void SetLoopAverageDamage(float value) => loopAverage.Text = Say("LoopAverageDamage", value);

    public void SetLoopMaxDamage(float value) => loopMost.Text = Say("LoopMaxDamage", value);

    public void SetLoopStatusText(string text) => status.Text = text;

    public void SetTowersValues(List<ITemplate<UpgradedTowerController>> values) => towers.Options = values.ConvertAll(static tower => tower.ShortName);

    public void SetDamageInfo(DamageInfo info) => live.UpdateInfo(info);

    public void AddResultDamageInfo(DamageInfo info)
    {
        var view = new DamageInfoView();
        view.UpdateInfo(info);
        results.Children.Add(view);
    }

    public void ClearResultViews() => results.Children.Clear();

    private static string Say(string what, float value) => string.Create(CultureInfo.InvariantCulture, $"{what}: {value}");

    private static Column Rows(params ReadOnlySpan<Node> rows) =>
        new() { Gap = 6, Rect = new Rect(Length.Full - 24, Length.Fit) { At = Spot.Top, Y = -10 }, Children = { rows } };

    private void StartRounds()
    {
        if (uint.TryParse(rounds.Text, CultureInfo.InvariantCulture, out var count))
            OnAutoTestClicked?.Invoke(count);
        else
            status.Text = "How many rounds?";
    }
}
