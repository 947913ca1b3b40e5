namespace Game;

/// <summary>Is given its targets.</summary>
public interface IPlayerActivatable
{
    Vector3 Position { get; }
    BaseUnit? Enemy { get; }

    void SetEnemy(BaseUnit? enemy);
}
