namespace Game;

/// <summary>Picks things up.</summary>
public interface IResourceCollector
{
    /// <summary>What was gained shows here.</summary>
    Node? RecoursesNotificationParent { get; }
    bool CanCollect { get; }

    int MultiplyResourceAmount(int amount);
}
