using System.Reflection.Metadata;

[assembly: MetadataUpdateHandler(typeof(Engine.LiveEditing))]

namespace Engine;

/// <summary>Under "dotnet watch", code that is saved runs at once, and shapes are built anew from it. Otherwise nobody calls this.</summary>
public static class LiveEditing
{
    /// <summary>For whoever shows more than shapes anew.</summary>
    public static Action? Changed { private get; set; }

    /// <summary>How often the running code was changed.</summary>
    internal static int Edition { get; private set; }

    internal static void UpdateApplication(Type[]? _) => App.Post(static () =>
    {
        Edition++;
        Workshop.Close();
        foreach (var model in Crowds.Models)
            model.Forget();
        Changed?.Invoke();
    });
}
