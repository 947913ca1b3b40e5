namespace Game;

public sealed class ModeRemoteInfos
{
    public bool isModesAvailable;
    public int modesAvailableLevel;
    public ModeType[] availableModes = [ModeType.FarmMode];
    public ModeRemoteInfo<FarmModeLevelRemoteInfo>? farmModeRemoteInfo;
}
