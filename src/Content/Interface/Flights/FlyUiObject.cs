namespace Content;

/// <summary>The parts of a flying icon that windows change.</summary>
public sealed class FlyUiObject : Component
{
    public Image? image;
    public List<BaseAnimation> baseAnimations = [];
}
