namespace Content;

/// <summary>Keeps one bar on the canvas for each unit that is given one. The game's own hang in the world: <see cref="HealthBars"/>.</summary>
public sealed class UnitHealthBarsPanel : Singleton<UnitHealthBarsPanel>
{
    private readonly Dictionary<BaseUnit, UiUnitHealthBar> healthBars = [];

    public void AddBar(ITemplate<UiUnitHealthBar> template, BaseUnit unit)
    {
        if (healthBars.ContainsKey(unit))
            return;
        var bar = template.Create(Node);
        bar.Initialize(unit);
        healthBars[unit] = bar;
        bar.OnHide += () =>
        {
            bar.Node.Destroy();
            healthBars.Remove(unit);
        };
    }

    /// <summary>Most units bring a bar of their own, and have none here.</summary>
    public void DestroyBar(BaseUnit unit)
    {
        if (healthBars.Remove(unit, out var bar))
            bar.Hide(bar.Node.Destroy);
    }
}
