namespace Content;

/// <summary>Holds the steel for the first tower.</summary>
public static class StartChest
{
    public static readonly Template<BaseChest> Template = new("Chests/Starting", static () => new Node
    {
        Components = { new ModelView { Model = ChestFigures.Steel.Model }, new Animator { Figure = ChestFigures.Steel }, new StartingChest() },
    });
}
