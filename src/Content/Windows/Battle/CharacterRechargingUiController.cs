namespace Content;

/// <summary>Small cards at the edge: who has fallen and will be back, the latest first.</summary>
public sealed class CharacterRechargingUiController : Piece
{
    private readonly List<CharacterRechargingElement> existedElements = [];
    private PlayerController? squad;

    public CharacterRechargingUiController()
    {
        Rect = new Rect(CharacterRechargingElement.Width, 900) { At = Spot.TopLeft, X = Space.Margin, Y = -250 };
        Components.Add(new Column { Gap = 10, Align = Spot.Top });
    }

    protected override void Wake()
    {
        squad = PlayerController.Instance;
        squad.OnPlayerKilled += PlayerController_OnPlayerKilled;
        squad.OnAllDied += PlayerControllerOnAllDied;
    }

    protected override void Destroyed()
    {
        if (!squad.Exists())
            return;
        squad.OnPlayerKilled -= PlayerController_OnPlayerKilled;
        squad.OnAllDied -= PlayerControllerOnAllDied;
    }

    private void PlayerController_OnPlayerKilled(BasePlayer player)
    {
        if (CommonObjectsData.GetUnitCardData(player.CharacterType) is not { } card)
            return;
        var element = new CharacterRechargingElement(card.UnitSprite);
        Children.Add(element);
        element.Node.Order = 0;
        existedElements.Add(element);
        element.Show(player.RespawnTime, done => existedElements.Remove(done));
    }

    private void PlayerControllerOnAllDied()
    {
        foreach (var element in existedElements)
            element.Hide();
        existedElements.Clear();
    }
}
