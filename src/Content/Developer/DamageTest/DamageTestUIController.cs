using System.Globalization;

namespace Content;

/// <summary>Shows what a damage test measures, and starts it.</summary>
public sealed class DamageTestUIController : Component
{
    public required Button resetButton, autoTestButton, towersTextButton, resultButton, uiButton;
    public required TextField iterationsInput;
    public required Choice towersDropdown;
    public required Label totalDamageText, averageDamagePerSecondsText, maxDamagePerSeconds, loopStatusText, loopAverageDamageText, loopMaxDamageText;

    /// <summary>The live figures, and those of each round.</summary>
    public required Node enemyDamageInfoContent, resultDamageContent;
    public required ITemplate<DamageInfoView> damageInfoViewPrefab;
    public List<BaseAnimation> resultPanelHideAnimations = [];

    private readonly List<DamageInfoView> resultDamageViews = [];
    private DamageInfoView infoView = null!;
    private bool isResultExpanded;

    public event Action? OnResetClicked;

    /// <summary>So many rounds.</summary>
    public event Action<uint>? OnAutoTestClicked;

    /// <summary>The place of the tower in the list.</summary>
    public event Action<int>? OnTowersTestClicked;

    public void SetTotalDamage(float value) => totalDamageText.Text = Say("TotalDamage", value);

    public void SetAverageDamagePerSeconds(float value) => averageDamagePerSecondsText.Text = Say("AverageDamagePerSeconds", value);

    public void SetMaxDamagePerSeconds(float value) => maxDamagePerSeconds.Text = Say("MaxDamagePerSeconds", value);

    public void SetLoopAverageDamage(float value) => loopAverageDamageText.Text = Say("LoopAverageDamage", value);

    public void SetLoopMaxDamage(float value) => loopMaxDamageText.Text = Say("LoopMaxDamage", value);

    public void SetLoopStatusText(string text) => loopStatusText.Text = text;

    public void SetTowersValues(List<ITemplate<UpgradedTowerController>> towers) => towersDropdown.Options = towers.ConvertAll(static tower => tower.ShortName);

    public void SetDamageInfo(DamageInfo info) => infoView.UpdateInfo(info);

    public void AddResultDamageInfo(DamageInfo info)
    {
        var view = damageInfoViewPrefab.Create(resultDamageContent);
        view.UpdateInfo(info);
        resultDamageViews.Add(view);
    }

    public void ClearResultViews() => resultDamageViews.DestroyAllFromScene();

    protected override void Wake()
    {
        infoView = damageInfoViewPrefab.Create(enemyDamageInfoContent);
        resetButton.Clicked += _ => OnResetClicked?.Invoke();
        autoTestButton.Clicked += _ =>
        {
            if (uint.TryParse(iterationsInput.Text, CultureInfo.InvariantCulture, out var rounds))
                OnAutoTestClicked?.Invoke(rounds);
        };
        towersTextButton.Clicked += _ => OnTowersTestClicked?.Invoke(towersDropdown.Chosen);
        resultButton.Clicked += _ => SwitchResults();
        uiButton.Clicked += static _ => WindowManager.IsNeedDisableUi = !WindowManager.IsNeedDisableUi;
    }

    private static string Say(string what, float value) => string.Create(CultureInfo.InvariantCulture, $"{what}: {value}");

    private void SwitchResults()
    {
        isResultExpanded = !isResultExpanded;
        if (isResultExpanded)
            resultPanelHideAnimations.Show();
        else
            resultPanelHideAnimations.Hide();
    }
}
