namespace Game;

/// <summary>Brings one class of units into a wave.</summary>
internal abstract class BaseWaveUnitInitializer
{
    /// <param name="unitEntity">see <see cref="SpawnInfo.Entity"/></param>
    public abstract BaseUnit Initialize(
        BaseUnit unitEntity, List<Node> enemiesMoveTransforms, Vector3 spawnPosition, float customMoveXOffset, Node baseTransform);

    /// <summary>Why it could never die, as the end of a sentence; null for a sound one.</summary>
    public virtual string? FindFault(BaseUnit unitEntity, List<Node> enemiesMoveTransforms) => null;
}
