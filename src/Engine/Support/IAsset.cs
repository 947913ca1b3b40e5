namespace Engine;

/// <summary>A piece of content that is found by its name: a template, scene, model, sound, clip or settings record.</summary>
public interface IAsset
{
    /// <summary>Family / kind, as in "Enemies/Rifleman".</summary>
    string Name { get; }
}
