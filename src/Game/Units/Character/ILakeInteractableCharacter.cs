namespace Game;

/// <summary>Can fall into the water.</summary>
public interface ILakeInteractableCharacter
{
    /// <summary>What the water carries.</summary>
    List<Body> LakeRigidbodies { get; }
    List<Body>? SetByLakeForceBodies { get; }
    BaseCharacter SwimCharacter { get; }
}
