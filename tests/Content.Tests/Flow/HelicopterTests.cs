namespace Content.Tests;

public class HelicopterTests : FlowTest
{
    private static readonly Vector3 place = new(-4.5f, 0, 11);

    [Fact]
    public void AtTheEndOfAMapTheWholeSquadBoardsAndIsTakenAway()
    {
        StartLevel();
        var (boarded, gone) = (0, 0);
        var helicopter = SquadHelicopter.Finish.Create(place, Quaternion.Identity);
        helicopter.OnHelicopterEnter += () => boarded++;
        helicopter.OnHelicopterFlyAway += () => gone++;
        helicopter.MoveHelicopterAway(); // not before it has landed
        helicopter.LandHelicopter(null);
        PlayerController.Instance.MainPointToFollow!.Node.Position = place;
        Frames(100);
        Assert.Equal(0, boarded);
        Until(() => gone > 0, 10);
        Assert.Equal((1, 1, false), (boarded, gone, helicopter.Node.IsOn));
        Assert.All(PlayerController.Instance.AllCharacters, static soldier => Assert.False(soldier.model!.IsOn));
    }
}
