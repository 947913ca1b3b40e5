namespace Game.Tests;

/// <summary>A scene with what windows need, on top of the game's data.</summary>
public abstract class UiTest : DataTest
{
    protected UiTest()
    {
        Input = new Pointers();
        Root = new Canvas();
        Scenes.Active.Add(new Node("Input") { Components = { Input, new TouchManager() } });
        Scenes.Active.Add(Root);
    }

    protected Pointers Input { get; }
    protected Canvas Root { get; }
}
