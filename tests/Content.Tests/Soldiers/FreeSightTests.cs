namespace Content.Tests;

public class FreeSightTests
{
    /// <summary>And stands there again as it was, while the battle goes on.</summary>
    [Fact]
    public void ATreeMakesRoomForACloseUp()
    {
        AllContent.Register();
        App.Reset(new AppOptions { Seed = 1, Draw = static () => { } });
        var land = new Land(Lands.Meadow04);
        Scenes.Active.Add(new Node { Components = { land } });
        var tree = land.Standing.First(static thing => thing.GetBelow<ModelView>()?.Model?.Bounds.High.Y > 3);
        var scale = tree.LocalScale;
        var eye = new Node
        {
            LocalPosition = VirtualCamera.Above(34, 17), LocalAngles = new Vector3(34, 0, 0),
            Components = { new VirtualCamera(), new FreeSight { IsBrief = true } },
        };
        Scenes.Active.Add(new Node { LocalPosition = tree.Position + new Vector3(0, 0, 6), Children = { eye } });
        SquadField.Run(1);
        Assert.Equal(0, tree.LocalScale.Y, 0.01f);
        eye.IsOn = false;
        SquadField.Run(1);
        Assert.Equal(scale, tree.LocalScale);
    }
}
