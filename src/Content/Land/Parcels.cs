namespace Content;

/// <summary>Keeps plants in square parcels, and switches off those that the camera does not see: most of a large land.</summary>
internal sealed class Parcels : Component, ILateStep
{
    /// <summary>Metres along each side.</summary>
    private const float Side = 14;

    /// <summary>Metres from a parcel's middle to whatever belongs to it, shadows included.</summary>
    private const float Reach = Side * 0.71f + 4;

    private readonly Dictionary<(int, int), Node> parcels = [];

    public void Add(Node plant)
    {
        var (column, row) = ((int)MathF.Floor(plant.LocalPosition.X / Side), (int)MathF.Floor(plant.LocalPosition.Z / Side));
        if (!parcels.TryGetValue((column, row), out var parcel))
        {
            parcels[(column, row)] = parcel = new Node("Parcel") { IsOn = false };
            Node.Children.Add(parcel);
        }
        parcel.Children.Add(plant);
    }

    void ILateStep.LateStep()
    {
        if (Cameras.Main is not { } camera)
            return;
        foreach (var ((column, row), parcel) in parcels)
            parcel.IsOn = camera.MaySee(new Vector3(column + 0.5f, 0, row + 0.5f) * Side, Reach);
    }
}
