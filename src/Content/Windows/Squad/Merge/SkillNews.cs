namespace Content;

/// <summary>What the merged soldier will be able to do; until there is one, what merging is.</summary>
internal sealed class SkillNews : Piece
{
    private readonly Image icon = new() { Rect = new Rect(110, 110) { At = Spot.TopLeft } };
    private readonly Label name = new("", Lettering.Strong.At(40)) { Align = Spot.Left, Rect = new Rect(Length.Full - 130, 110) { At = Spot.TopRight } };
    private readonly Label text = new("", Lettering.Body.At(34)) { Wraps = true, Align = Spot.TopLeft, Rect = new Rect(Length.Full, 130) { At = Spot.Bottom } };
    private readonly GroupFadeAnimation appears = Appearing.Fade(), ruleGoes = Appearing.Fade();

    public SkillNews()
    {
        (ruleGoes.beginAlpha, ruleGoes.endAlpha) = (1, 0);
        var rule = new Label("", Lettering.Strong.At(38))
        {
            Wraps = true, Align = Spot.Left, Rect = new Rect(), Components = { new LocalizationItemRichText { key = "mergewindow_rule" } },
        };
        Children.Add(
            new Group { Rect = new Rect(), Components = { ruleGoes }, Children = { rule } },
            new Group { Rect = new Rect(), Components = { appears }, Children = { icon, name, text } });
    }

    public void Show(BaseSkillSettings? skill)
    {
        if (skill is not null)
        {
            icon.Picture = skill.CommonAbilityData.icon;
            name.Text = skill.CommonAbilityData.Name;
            text.Text = skill.DescriptionText;
        }
        appears.Show();
        ruleGoes.Show();
    }

    public void Hide()
    {
        appears.Hide();
        ruleGoes.Hide();
    }
}
