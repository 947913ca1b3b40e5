namespace Engine;

/// <summary>Several layers as one, for whatever is made of others.</summary>
public sealed class Bundle : SoundLayer
{
    public List<SoundLayer> Layers { get; } = [];

    internal override double End => At + Layers.Max(static layer => layer.End);

    internal override void AddTo(Rendering rendering)
    {
        var within = rendering.Within(At, Level, Pan);
        foreach (var layer in Layers)
            layer.AddTo(within);
    }
}
