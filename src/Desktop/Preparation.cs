using System.Collections.Concurrent;

namespace Desktop;

/// <summary>
/// Makes all models in the background while the title is shown, so that the battle never waits for one. The first start takes longest:
/// what it makes is kept for all others.
/// </summary>
public static class Preparation
{
    /// <summary>Left for the game itself and the graphics driver.</summary>
    private const int FreeCores = 2;

    /// <param name="folder">For what is kept; null for the program's own.</param>
    public static void Begin(string? folder = null)
    {
        Workshop.Open(typeof(AllContent).Assembly, folder ?? AppContext.BaseDirectory);
        var models = new ConcurrentQueue<Model>(Assets.All<Figure>().Select(static figure => figure.Model).Concat(Assets.All<Model>()).Distinct());
        for (var threads = Math.Max(1, Environment.ProcessorCount - FreeCores); threads > 0; threads--)
            new Thread(() => Build(models)) { Name = "Models", IsBackground = true, Priority = ThreadPriority.BelowNormal }.Start();
    }

    private static void Build(ConcurrentQueue<Model> models)
    {
        while (models.TryDequeue(out var model))
        {
            try
            {
                model.Prepare();
            }
            catch (Exception error)
            {
                Log.Error($"The model {model} cannot be built.", error);
            }
        }
    }
}
