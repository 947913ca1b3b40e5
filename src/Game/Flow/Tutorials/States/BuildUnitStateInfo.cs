namespace Game;

public sealed class BuildUnitStateInfo : StateInfo
{
    /// <summary>The place was hidden until now.</summary>
    public bool isActivateTower = true;
    public TweenAnimationInfo showUnitAnimationInfo = new(0.4f, 0);
}
