namespace Content.Tests;

/// <summary>Of several badges on one button only one is seen.</summary>
public class BadgeQueueTests : InterfaceTest
{
    private readonly MenuNotificationsController badges = new()
    {
        sharedNotificationInfo = new() { mainMenuManager = new() },
    };

    private readonly Node button = new("Button") { Rect = new Rect() };

    /// <summary>Badges in the order in which they come, and the order in which they are seen when each is released in its turn.</summary>
    [Theory]
    [InlineData("High5 High3", "High5 High3")]
    [InlineData("High3 High5", "High5 High3")]
    [InlineData("High3 High3", "High3 High3")]
    [InlineData("High4 High3 Medium0 High2", "High4 High3 High2 Medium0")]
    [InlineData("High5 Low0 Medium0", "High5 Medium0 Low0")]
    [InlineData("Low0 Medium0 High1", "High1 Low0 Medium0")]
    [InlineData("None0 Low0", "Low0")]
    public void TheyAreSeenInTheirTurn(string coming, string seen)
    {
        Scenes.Active.Add(new Node { Components = { badges } });
        Scenes.Active.Add(button);
        var names = new Dictionary<AlertElement, string>();
        foreach (var name in coming.Split(' '))
            names[Mark(Enum.Parse<NotificationPriority>(name[..^1]), name[^1] - '0')] = name;
        var turns = new List<string>();
        while (names.Keys.SingleOrDefault(static alert => alert.Exists() && alert.Node.IsOn) is { } shown)
        {
            turns.Add(names[shown]);
            badges.ReleaseAlert(button, shown);
        }
        Assert.Equal(seen, string.Join(' ', turns));
    }

    [Fact]
    public void OneThatWentWithItsButtonMakesRoom()
    {
        Scenes.Active.Add(new Node { Components = { badges } });
        Scenes.Active.Add(button);
        Mark(NotificationPriority.High, 9).Node.Destroy();
        Assert.True(Mark(NotificationPriority.Low, 0).Node.IsOn);
    }

    private AlertElement Mark(NotificationPriority priority, int order) =>
        badges.CreateAlert(new NotificationInfo { priority = priority, order = order, createState = static (_, _) => null! }, button, button, Vector2.Zero);
}
