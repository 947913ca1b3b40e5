namespace Game;

/// <summary>Something that is no component, and yet wants to hear of each frame. See <see cref="UpdateController"/>.</summary>
public interface IUpdatableObject
{
    void UpdateObject(float deltaTime);
}
