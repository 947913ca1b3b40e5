using System.Collections.Concurrent;

namespace Content;

/// <summary>What grows where nobody fights is painted in quieter colours, as the ground there is: the battlefield lies in the light like a stage.</summary>
internal static class QuietPlants
{
    /// <summary>Shares of its colour and of its light.</summary>
    private const float Faded = 0.2f, Darker = 0.1f;

    private static readonly ConcurrentDictionary<Model, Model> known = new();

    public static readonly Model[] Models = [.. Campaign.Biomes.SelectMany(static biome => biome.Plants).Distinct().Select(Of)];

    public static Model Of(Model plant) => known.GetOrAdd(plant, static plant => new Model($"{plant.Name}/Beyond", mesh =>
    {
        var shape = plant.Shape();
        foreach (var corner in shape.Corners)
            mesh.Corners.Add(corner with { Paint = corner.Paint with { Rgb = Quiet(corner.Paint.Rgb) } });
        mesh.Triangles.AddRange(shape.Triangles);
    }) { CastsShadow = plant.CastsShadow, Sway = plant.Sway, MostCoarseness = plant.MostCoarseness });

    private static Vector3 Quiet(Vector3 colour) =>
        Vector3.Lerp(colour, new Vector3(Vector3.Dot(colour, new Vector3(0.3f, 0.59f, 0.11f))), Faded) * (1 - Darker);
}
