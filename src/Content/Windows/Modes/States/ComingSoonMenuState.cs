namespace Content;

/// <summary>A mode that does not exist yet.</summary>
public sealed class ComingSoonMenuState(ComingSoonMenuInfo menuInfo, ModeSharedInfo sharedInfo) : ModeMenuState(menuInfo, sharedInfo)
{
    public override ModeType ModeType => ModeType.None;
    public override string InterstitialPlacement => "";

    public override void Display(ModesWindow modesWindow) => modesWindow.AddEmptyModeCard(savedInfo);
}
