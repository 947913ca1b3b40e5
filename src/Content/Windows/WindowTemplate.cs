namespace Content;

/// <summary>Makes the templates of windows.</summary>
public static class WindowTemplate
{
    private const string Folder = "Windows/";

    /// <summary>
    /// Called after its type, so that it is found when that is opened. Labels that are authored with words translate themselves:
    /// leave those empty that code fills in.
    /// </summary>
    public static Template<T> Of<T>(WindowType type, Func<Node> build) where T : BaseWindow => Of<T>(type.ToString(), build);

    /// <summary>For windows that are opened by somebody who holds the template.</summary>
    public static Template<T> Of<T>(string name, Func<Node> build) where T : class => new(Folder + name, () =>
    {
        var window = build();
        foreach (var label in window.GetAllBelow<Label>(alsoInactive: true))
        {
            if (HasWords(label.Text) && label.Node.Get<LocalizationItemRichText>() is null)
                label.Components.Add(new LocalizationItemRichText());
        }
        return window;
    });

    /// <summary>All that there are, for <see cref="WindowManager"/>.</summary>
    public static List<WindowByType> Paths =>
    [
        .. from type in Enum.GetValues<WindowType>()
           where Assets.Find<ITemplate<BaseWindow>>(Folder + type) is not null
           select new WindowByType($"{PrefabLoader.CHUNK_PRE_PATH}{Folder}{type}{PrefabLoader.PREFAB_EXTENSION}", type),
    ];

    /// <summary>Tags are none.</summary>
    private static bool HasWords(string text)
    {
        var isTag = false;
        foreach (var letter in text)
        {
            isTag = letter == '<' || (isTag && letter != '>');
            if (!isTag && char.IsLetter(letter))
                return true;
        }
        return false;
    }
}
