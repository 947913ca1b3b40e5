namespace Game;

public sealed class FarmModeLevelRemoteInfo : BaseLevelRemoteInfo;
