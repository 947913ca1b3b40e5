namespace Game;

/// <summary>Lays its mines, and tells when the last one is gone.</summary>
public sealed class MineField : Component
{
    /// <summary>Seen from the field.</summary>
    public List<Vector3> positionForMines = [];
    public required ITemplate<Mine> minePrefab;

    private readonly List<Mine> existedMines = [];

    public event Action? OnAllMinesExploded;

    /// <summary>In the world.</summary>
    public List<Vector3> GetPositionsForMines() => positionForMines.ConvertAll(Node.ToWorldPoint);

    public void CreateMines()
    {
        foreach (var place in positionForMines)
        {
            var mine = Pool.Take(minePrefab, Node.ToWorldPoint(place), Quaternion.Identity, Node);
            mine.OnExploded += Mine_OnExploded;
            existedMines.Add(mine);
        }
    }

    private void Mine_OnExploded(Mine mine)
    {
        mine.OnExploded -= Mine_OnExploded;
        existedMines.Remove(mine);
        if (existedMines.Count == 0)
            OnAllMinesExploded?.Invoke();
    }
}
