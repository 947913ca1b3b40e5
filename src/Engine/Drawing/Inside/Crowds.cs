namespace Engine;

/// <summary>Which models stand in the world, each with all its copies.</summary>
internal static class Crowds
{
    private static readonly List<Model> models = [];

    public static List<Model> Models => models;

    public static void Add(ModelView view)
    {
        var views = view.Model.Views;
        if (views.Count == 0)
        {
            if (view.Model.Edition != LiveEditing.Edition)
                view.Model.Forget();
            models.Add(view.Model);
        }
        view.Slot = views.Count;
        views.Add(view);
    }

    /// <summary>The last one takes the free place.</summary>
    public static void Remove(ModelView view)
    {
        var views = view.Model.Views;
        var last = views[^1];
        views[view.Slot] = last;
        last.Slot = view.Slot;
        views.RemoveAt(views.Count - 1);
        view.Slot = -1;
        if (views.Count == 0)
            models.Remove(view.Model);
    }
}
