namespace Game;

/// <summary>Units who come one after the other, on one lane.</summary>
public sealed class MiniWave
{
    /// <summary>Where they walk.</summary>
    public List<Node> pointsForEnemyMove = [];

    /// <summary>Between them lies the place from which the column is announced, in levels that are no tower defence.</summary>
    public List<Node> availableTransformsForMiniWave = [];
    public List<SpawnInfo> spawnSequence = [];

    /// <summary>Called once.</summary>
    public Action? onFirstSpawned, onAllSpawned;

    /// <summary>Seconds since the last complete entry was due.</summary>
    internal float lostTime;

    /// <summary>The last complete entry.</summary>
    internal int lostSpawnedIndex = -1;

    static MiniWave() => App.AtReset(static () => OnAllSpawned = null);

    /// <summary>The whole column is on its way.</summary>
    public static event Action<MiniWave>? OnAllSpawned;

    public Vector3 GetWorldPositionForAnnouncer() =>
        LevelManager.Instance.CurrentLevel is { IsTowerDefenceLevel: false } && availableTransformsForMiniWave.Count > 0
            ? WaveController.CalculateMiddlePosition(availableTransformsForMiniWave)
            : pointsForEnemyMove[0].Position;

    internal void TellFirstSpawned() => CallOnce(ref onFirstSpawned);

    internal void InvokeOnAllSpawned()
    {
        OnAllSpawned?.Invoke(this);
        CallOnce(ref onAllSpawned);
    }

    /// <summary>Why it could never be seen, or never end; null for a sound one.</summary>
    internal string? FindFault()
    {
        if (pointsForEnemyMove.Count == 0 && availableTransformsForMiniWave.Count == 0)
            return "a column without pointsForEnemyMove, so that nobody can say from where it comes";
        foreach (var entry in spawnSequence)
        {
            var entity = entry.Entity;
            if (entry.CharacterCount == 0)
                return $"an empty formation of {entity.Node.Name}";
            if (WaveController.FindInitializer(entity) is not { } initializer)
                return $"a {entity.Node.Name}, and a {entity.GetType().Name} cannot come in waves";
            if (initializer.FindFault(entity, pointsForEnemyMove) is { } fault)
                return $"a {entity.Node.Name} {fault}";
        }
        return null;
    }

    private static void CallOnce(ref Action? call)
    {
        var once = call;
        call = null;
        once?.Invoke();
    }
}
