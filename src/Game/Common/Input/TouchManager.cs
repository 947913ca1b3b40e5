namespace Game;

/// <summary>Keeps the player's hands off while something must not be disturbed. Everybody who blocked must also release.</summary>
public sealed class TouchManager : Singleton<TouchManager>, IFrameStep
{
    private static readonly List<object> disableObjects = [];

    /// <summary>The scene's own, unless set.</summary>
    public Pointers? mainEventSystem;

    static TouchManager() => App.AtReset(disableObjects.Clear);

    public Pointers? MainEventSystem => mainEventSystem.Exists() ? mainEventSystem : mainEventSystem = Scenes.Find<Pointers>();

    /// <param name="who">must be the one who releases, too</param>
    public static void DisableInput(object who)
    {
        if (Instance.MainEventSystem is not { } system)
            return;
        if (!disableObjects.Holds(who))
            disableObjects.Add(who);
        system.IsOn = false;
    }

    public static void EnableInput(object who)
    {
        if (Instance.MainEventSystem is not { } system || !disableObjects.Holds(who))
            return;
        for (var place = disableObjects.Count - 1; place >= 0; place--)
        {
            if (ReferenceEquals(disableObjects[place], who))
                disableObjects.RemoveAt(place);
        }
        system.IsOn = disableObjects.Count == 0;
    }

    /// <summary>Whoever blocks.</summary>
    public static void ForceEnableInput()
    {
        if (Instance.MainEventSystem is not { } system)
            return;
        disableObjects.Clear();
        system.IsOn = true;
    }

    /// <summary>Blocks of the last scene are forgotten.</summary>
    protected override void Wake()
    {
        disableObjects.Clear();
        MainEventSystem?.IsOn = true;
    }

    /// <summary>Who was destroyed can release no more.</summary>
    void IFrameStep.FrameStep()
    {
        if (disableObjects.RemoveAll(static who => !who.Exists()) > 0 && disableObjects.Count == 0)
            MainEventSystem?.IsOn = true;
    }
}
