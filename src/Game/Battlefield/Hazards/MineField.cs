namespace Game;

/// <summary>Lays its mines, and tells when the last one is gone.</summary>
public sealed class MineField : Component
{
    /// <summary>Seen from the field.</summary>
    public List<Vector3> positionForMines = [];
    public required ITemplate<Mine> minePrefab;

    private readonly List<Mine> existedMines = [];

    public event Action? OnAllMinesExploded;

    /// <summary>The share of its mines that has not exploded.</summary>
    public float Left => (float)existedMines.Count / positionForMines.Count;

    /// <summary>In the world.</summary>
    public List<Vector3> GetPositionsForMines() => positionForMines.ConvertAll(Node.ToWorldPoint);

    /// <param name="share">of its places that get one, but one at least</param>
    public void CreateMines(float share = 1)
    {
        foreach (var place in positionForMines.Take(Math.Max(1, (int)MathF.Round(share * positionForMines.Count))))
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
