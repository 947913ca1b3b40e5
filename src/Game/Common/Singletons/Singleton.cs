namespace Game;

/// <summary>A manager that exists once. Found, made from the default list or made empty when first asked for.</summary>
public abstract class Singleton<T> : Component where T : Singleton<T>, new()
{
    private static T? instance;

    public static T Instance
    {
        get
        {
            if (!instance.Exists())
                TryCreateInstance();
            return instance!;
        }
    }

    /// <summary>Never makes one: for taking things apart.</summary>
    public static bool IsInstanceExist => instance.Exists();

    protected override void Attach()
    {
        if (!instance.Exists())
            instance = (T)this;
    }

    protected override void Detach()
    {
        if (instance == this)
            instance = null; // or all that it knows would stay in memory, a whole level
    }

    internal static void TryCreateInstance()
    {
        instance = Scenes.Find<T>();
        if (instance.Exists())
            return;
        if (SingletonDefaultObjects.GetObject<T>(out var isNeedAddOnDontDestroy) is { } template)
        {
            instance = template.Create();
            instance.Node.Name = $"{template.ShortName}(Create from default list)";
            if (isNeedAddOnDontDestroy)
                Scenes.Keep(instance.Node);
            return;
        }
        var news = $"No {typeof(T).Name} is placed in the scene: an empty one was made.";
        if (SingletonDefaultObjects.Instance is null)
            Log.Warn(news); // a small test may do without
        else
            Log.Error(news);
        instance = new T();
        Scenes.Active.Add(new Node($"{typeof(T).FullName}(create automatics)") { Components = { instance } });
    }
}
