namespace Game;

/// <summary>Makes one model of several that stand still: one thing to draw.</summary>
public static class MeshCombiner
{
    /// <summary>Paints that could be exchanged still can, each source's after those of the one before it.</summary>
    /// <param name="isNeedDestroy">The sources go; else they are only switched off.</param>
    public static Model CombineMeshes(IEnumerable<ModelView> meshFilters, bool isNeedDestroy, string name = "Combined")
    {
        var sources = meshFilters.Select(static view => (view.Node, view.Model, Place: view.Node.ToWorld)).ToArray();
        foreach (var (node, _, _) in sources)
        {
            if (isNeedDestroy)
                node.Destroy();
            else
                node.IsOn = false;
        }
        return new Model(name, mesh =>
        {
            var parts = 0;
            foreach (var (_, model, place) in sources)
            {
                using (mesh.Place(place))
                    mesh.Append(model.Shape(), onBone: 0, firstPart: parts);
                parts += PartsOf(model);
            }
        }) { Parts = sources.Sum(static source => PartsOf(source.Model)), IsKept = false };
    }

    private static int PartsOf(Model model) => Math.Max(1, model.Parts);
}
