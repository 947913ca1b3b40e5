namespace Content;

/// <summary>Shows who has fallen and will be back, the latest first.</summary>
public sealed class CharacterRechargingUiController : Component
{
    public required ITemplate<CharacterRechargingElement> characterRechargingElement;
    public required Node elementsParent;

    private readonly List<CharacterRechargingElement> existedElements = [];
    private PlayerController? squad;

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
        var element = characterRechargingElement.Create(elementsParent);
        element.Node.Order = 0;
        existedElements.Add(element);
        element.Show(player.CharacterType, player.RespawnTime, done => existedElements.Remove(done));
    }

    private void PlayerControllerOnAllDied()
    {
        foreach (var element in existedElements)
            element.Hide();
        existedElements.Clear();
    }
}
