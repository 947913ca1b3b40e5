namespace Content;

public abstract class ModeMenuDisplayableState<TInfo>(TInfo menuInfo, ModeSharedInfo sharedInfo)
    : ModeMenuState<TInfo>(menuInfo, sharedInfo), IDisplayable where TInfo : ModeMenuInfo
{
    /// <summary>Where its card is; it may have closed since.</summary>
    protected ModesWindow? modesWindow;

    public virtual void Display(ModesWindow modesWindow) => this.modesWindow = modesWindow;
}
