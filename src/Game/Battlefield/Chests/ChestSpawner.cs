namespace Game;

/// <summary>Drops chests on parachutes.</summary>
public abstract class ChestSpawner : Component
{
    public ChestFall fall = new();

    public BaseChest CreateChest(ITemplate<BaseChest> template, Vector3 position, Quaternion rotation, List<BaseChest.ResourceToDrop> content)
    {
        var chest = template.Create(position, rotation, Node);
        chest.SetResourcesToDrop(content);
        chest.PrepareToLandOnParachute();
        fall.Begin(chest, chest.Node, position, chest.OnLandParachute);
        return chest;
    }
}
