namespace Content.Tests;

public class RoundTripTests
{
    [Fact]
    public void Try()
    {
        AllContent.Register();
        App.Start(new AppOptions { Seed = 1 }, Title.Scene);
        PlexaApp.init(new OwnSdk());
        for (var i = 0; i < 700; i++)
        {
            App.Frame(Clock.PhysicsStep);
            if (i % 50 == 0)
                Console.WriteLine($"{i} {string.Join(',', Scenes.Loaded)} {LevelManager.IsInstanceExist} {(LevelManager.IsInstanceExist ? LevelManager.Instance.CurrentLevel : null)} {Pointers.Work}");
        }
        Assert.Equal(0, Log.ErrorCount);
    }
}
