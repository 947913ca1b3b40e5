using System.Globalization;

namespace Content;

/// <summary>An amount of experience.</summary>
public sealed class TaskExpItem : Component
{
    public required Label expText;

    public void SetExpText(int experience) => expText.Text = experience.ToString(CultureInfo.InvariantCulture);
}
