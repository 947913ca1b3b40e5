namespace Game;

/// <summary>All pickups that lie about.</summary>
public class ResourcesStorage : Singleton<ResourcesStorage>
{
    public HashSet<Resource> resources = [];

    public void AddResource(Resource resource) => resources.Add(resource);
}
