namespace Game;

/// <summary>A unit that can be on its way.</summary>
public interface IMovableUnit
{
    bool IsMoving { get; }
    Vector3 MoveDirection { get; }
}
