using Game.Tests;

namespace Content.Tests;

/// <summary>A new game with an empty scene, a canvas, and what windows need.</summary>
public abstract class InterfaceTest : SteppedTest
{
    protected InterfaceTest()
    {
        AllContent.Register();
        App.Reset(new AppOptions { Seed = 1, StartDate = new DateTime(2025, 3, 7, 14, 5, 9) });
        PlexaApp.init(new OwnSdk());
        Input = new Pointers();
        Root = new Canvas();
        Scenes.Active.Add(new Node("Input") { Components = { Input, new TouchManager() } });
        Scenes.Active.Add(Root);
    }

    protected Pointers Input { get; }
    protected Canvas Root { get; }
}
