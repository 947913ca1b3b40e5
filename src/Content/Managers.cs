namespace Content;

/// <summary>Managers that are made when somebody first asks for them.</summary>
public static class Managers
{
    public static readonly SingletonDefaultObjects Defaults = new()
    {
        objects = { new DefaultObjectInfo { componentTemplate = GameSounds.Manager, isNeedAddOnDontDestroy = true } },
    };
}
