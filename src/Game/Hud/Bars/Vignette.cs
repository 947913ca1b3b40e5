namespace Game;

/// <summary>The red edge of the screen while the base is being hit.</summary>
public class Vignette : Singleton<Vignette>
{
    /// <param name="isAutoHide">goes by itself some time after the last call</param>
    public virtual void TryShow(bool isAutoHide) { }
}
