namespace Content;

/// <summary>A chest that can hardly wait: the fuller its ring, the wilder it knocks.</summary>
internal sealed class Eager(ResourcesBuilding chest) : Component, ILateStep
{
    private const float Wildest = 5;

    void ILateStep.LateStep() => chest.openAnimator!.Speed = chest.IsOpened ? 1 : float.Lerp(1, Wildest, chest.openProgressImage.Fill);

    /// <summary>However the chest is turned, its ring begins at the top of the picture.</summary>
    protected override void Start()
    {
        IsOn = App.IsDrawn;
        chest.chestUi.Rotation = Quaternion.Identity;
    }
}
