namespace Game;

public sealed class ModeRemoteInfo<T> : BaseModeRemoteInfo
{
    public List<T> levelPathInfos = [];
}
