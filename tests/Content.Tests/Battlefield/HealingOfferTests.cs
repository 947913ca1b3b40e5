namespace Content.Tests;

public class HealingOfferTests : FlowTest
{
    /// <summary>Also a second time, and by the player's own finger.</summary>
    [Fact]
    public void TheDamagedBaseIsMendedForWhoeverStandsNear()
    {
        StartLevel();
        var home = Level!.MainBase;
        var offer = Scenes.Find<HealBaseRewardPopup>()!;
        for (var time = 0; time < 2; time++)
        {
            Walk(new Vector3(0, 0, 4));
            Assert.False(offer.IsShowed);
            home.Hit(null, 600 - 100 * time, false);
            Frames(50);
            Assert.True(offer.IsShowed);
            Walk(new Vector3(0, 0, 14));
            Assert.False(offer.IsShowed);
            Walk(new Vector3(0, 0, 4));
            Frames(50);
            var finger = Cameras.Main!.ToCanvas(offer.claimButton!.Node.Position);
            Touches.Press(1, finger);
            Frames(2);
            Touches.Release(1, finger);
            Frames(50);
            Assert.Equal((900f, false), (MathF.Round(home.CurrentHealth), offer.IsShowed));
        }
    }

    private static void Walk(Vector3 to)
    {
        PlayerController.Instance.MainPointToFollow!.Node.Position = to;
        Frames(20);
    }
}
