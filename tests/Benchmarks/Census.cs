using System.Reflection;
namespace Benchmarks;
internal sealed class Census : IBenchmark
{
    public IEnumerable<(string Name, double Value)> Measure()
    {
        EndlessBattle.WarmUp();
        var steps = typeof(App).Assembly.GetType("Engine.Steps")!;
        foreach (var f in new[] { "physics", "frame", "late" })
        {
            var list = steps.GetField(f, BindingFlags.NonPublic | BindingFlags.Static)!.GetValue(null)!;
            var arr = (Array)list.GetType().GetField("steps", BindingFlags.NonPublic | BindingFlags.Instance)!.GetValue(list)!;
            var awake = (bool[])list.GetType().GetField("awake", BindingFlags.NonPublic | BindingFlags.Instance)!.GetValue(list)!;
            var count = (int)list.GetType().GetField("count", BindingFlags.NonPublic | BindingFlags.Instance)!.GetValue(list)!;
            yield return (f + " total slots", count);
            var d = new Dictionary<string, int>();
            for (var i = 0; i < arr.Length; i++) if (arr.GetValue(i) is { } o && awake[i]) { var n = o.GetType().Name; d[n] = d.GetValueOrDefault(n) + 1; }
            foreach (var (k, v) in d.OrderByDescending(p => p.Value)) yield return (f + " " + k, v);
        }
        var world = typeof(Physics).GetProperty("World", BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.Public)!.GetValue(null)!;
        yield return ("awake bodies", (int)world.GetType().GetField("awakeCount", BindingFlags.NonPublic | BindingFlags.Instance)!.GetValue(world)!);
        double seen = 0, att = 0; int en = 0;
        foreach (var e in Scenes.FindAll<Enemy>()) { en++; seen += e.VisibleEnemies.Count; att += e.CharactersToAttack.Count; }
        yield return ("in reach", seen); yield return ("in sight", att);
        var b = Scenes.FindAll<Body>().ToList();
        foreach (var g in b.GroupBy(x => (x.Node.Root.Name, Layer: x.Node.Layer)).OrderByDescending(g => g.Count()).Take(20)) yield return ("body " + g.Key, g.Count());
        yield return ("animators", Scenes.FindAll<Animator>().Count());
    }
}
