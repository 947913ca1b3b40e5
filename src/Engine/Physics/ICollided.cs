namespace Engine;

/// <summary>
/// A component that hears when a solid collider on its own node strikes another solid one, and when they part.
/// Whoever is switched off, pooled or destroyed meanwhile parts without a word.
/// </summary>
public interface ICollided
{
    void Struck(in Collision collision);

    /// <summary>Says only who it was.</summary>
    void Parted(in Collision collision) { }
}
