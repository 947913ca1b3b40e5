namespace Engine.Tests;

public class SightTests : EngineTest
{
    private readonly Camera camera = new();

    public SightTests() =>
        Scenes.Active.Add(new Node("Camera") { LocalPosition = new Vector3(2, 40, -30), LocalAngles = new Vector3(52, 15, 0), Components = { camera } });

    [Fact]
    public void SeesWhatTheCameraShows()
    {
        var sight = new Sight(camera.View, camera.Projection);
        for (var i = 0; i < 200; i++)
        {
            var point = new Vector3(Dice.Looks.Between(-20f, 20), Dice.Looks.Between(0f, 4), Dice.Looks.Between(-25f, 35));
            var seen = camera.ToView(point);
            Assert.Equal(seen is { X: >= 0 and <= 1, Y: >= 0 and <= 1 }, sight.Sees(point, 0));
        }
    }

    /// <summary>Else shadows would be missing at the edges of the picture.</summary>
    [Fact]
    public void TheSunSeesAllGroundInThePicture()
    {
        var sight = new Sight(camera.View, camera.Projection);
        var sun = SunMap.Fit(sight, new Light().Sun);
        foreach (var corner in new[] { Vector2.Zero, Vector2.UnitX, Vector2.UnitY, Vector2.One })
        {
            var ray = camera.RayThrough(corner);
            var ground = ray.From - ray.Along * (ray.From.Y / ray.Along.Y);
            Assert.True(sun.Sees(ground, 0.01f));
            var depth = Vector3.Transform(ground, sun.ToPicture).Z;
            Assert.InRange(depth, -1, 1);
        }
    }
}
